/*
 * Runs the mentoring programme: profiles, the search for a mentor, and requests that turn into
 * mentorships. A request is one record that names sender and receiver by id and moves between
 * states as the table in changes allows. listsOf sorts the same records into four lists according
 * to the caller's side and the state. When one side ends a request, finisherId and isInformed keep
 * it in the other side's list until that side reports it as seen.
 */
import type { MentoringMember, MentoringProfile, MentoringRequestStatus, MentoringRequests, MentoringSearchCriteria } from '../../src/api/mentoring';
import type { Association } from '../data/association';
import type { Member } from '../data/members';
import { everything, mentoringOptions, mentoringPage, type MentoringRequest } from '../data/mentoring';
import { refuse } from '../server/answers';
import { get, patch, post, put, remove, type Call } from '../server/router';

type Asked = Pick<Call<string, Member>, 'data' | 'me'>;

/** The programme is for members. */
const participant = ({ me }: Asked) => (me.isGuest ? refuse(403, 'Am Mentoring nehmen nur Mitglieder teil.') : me);

/**
 * Picks a fixed set of fields. It shapes answers and also filters what a client sends, so a field
 * added here becomes writable as well as visible, unless the profile route takes it out.
 */
function profileOf({ isMentor, mentoringRegions, topics, departments, mentoringActive, mentorPdf, mentoringPolicyAccepted }: Member) {
  return { isMentor, mentoringRegions, topics, departments, mentoringActive, mentorPdf, mentoringPolicyAccepted };
}

/** A member as the other side sees him. Whoever has left has no record any more. */
function participantRecord(member: Member | undefined): MentoringMember | undefined {
  // Lets a request outlive its members: the side that is gone is undefined and the rest of the
  // record still reaches the other one.
  if (!member) return undefined;
  const { _id, name, lastname, photo, firebaseID, zorv } = member;
  return { _id, name, lastname, photo, firebaseID, zorv, status: zorv?.[0]?.status, ...profileOf(member) };
}

const requestRecord = ({ members }: Association, { sender, receiver, ...record }: MentoringRequest) => ({
  ...record,
  sender: participantRecord(members.get(sender)),
  receiver: participantRecord(members.get(receiver)),
});

/** Where a request begins, and the mentorship that it becomes. */
const isOpen = ({ status }: MentoringRequest) => status === 'sent' || status === 'accepted';

/** What is over stays with the other side until that has been told. */
function listsOf({ data, me }: Asked): Record<keyof MentoringRequests, unknown[]> {
  // Open requests stay for both sides. An ended one is kept just for the side that did not end it,
  // and until isInformed is set.
  const own = data.mentoringRequests.where((request) => isOpen(request) || (!request.isInformed && request.finisherId !== me._id));
  // The side says which role the caller has in the request. So a declined request shows up with
  // its sender, and a cancelled one with its receiver.
  const list = (side: 'sender' | 'receiver', ...of: MentoringRequestStatus[]) =>
    own.filter((request) => request[side] === me._id && of.includes(request.status)).map((request) => requestRecord(data, request));
  return {
    incomingRequests: list('receiver', 'sent', 'cancelled'),
    outgoingRequests: list('sender', 'sent', 'declined'),
    mentees: list('receiver', 'accepted', 'finished', 'force_finish'),
    mentors: list('sender', 'accepted', 'finished', 'force_finish'),
  };
}

/**
 * Each key is a target state, with the one state it may follow and the sides that may ask for it.
 * force_finish has no entry, so the route below cannot set it although the lists show it.
 */
const changes: Partial<Record<string, { from: MentoringRequestStatus; by: ('sender' | 'receiver')[] }>> = {
  accepted: { from: 'sent', by: ['receiver'] },
  declined: { from: 'sent', by: ['receiver'] },
  cancelled: { from: 'sent', by: ['sender'] },
  finished: { from: 'accepted', by: ['sender', 'receiver'] },
};

/**
 * Admits the two people involved. Callers use the result at once, so they count on refuse not
 * returning.
 */
function ownRequest({ data, me }: Asked, id: string) {
  const request = data.mentoringRequests.find(id);
  return [request.sender, request.receiver].includes(me._id) ? request : refuse(403, 'Diese Anfrage geht andere an.');
}

/** One match in each list is enough. An empty or a full list excludes nobody. */
const fits = (criteria: Partial<MentoringSearchCriteria>) => (member: Member) =>
  (['mentoringRegions', 'topics', 'departments'] as const).every((kind) => {
    // A kind left out of the criteria counts as an empty wish and lets everybody through.
    const wanted = criteria[kind] ?? [];
    if (wanted.length === 0 || wanted.length === mentoringOptions[kind].length) return true;
    // Every kind has to fit, but one shared value per kind will do: wanted [a, b] fits a member
    // with [b, c]. The value everything fits any wish, and a member without a list fails.
    return member[kind]?.some((each) => each === everything || wanted.includes(each));
  });

const isAvailable = ({ isMentor, mentoringActive }: Member) => Boolean(isMentor && mentoringActive);

function become(isMentor: boolean) {
  // Returns the handler, so that both roles share it. The setting is checked before the guest
  // rule.
  return (asked: Asked) => {
    if (!asked.data.settings.allow_mentoring_edit) return refuse(403, 'Die Rolle ändert nur die Geschäftsstelle.');
    participant(asked).isMentor = isMentor;
    return 'OK';
  };
}

export const mentoringRoutes = [
  get('/mentoring/info', (call) => ({ ...mentoringOptions, isMentor: Boolean(participant(call).isMentor), newsKreise: 'mentoring' })),
  get('/mentoring/page-info', (call) => participant(call) && { content: mentoringPage }),

  put('/mentoring/profile', (call) => {
    // isMentor is left out because the role changes through the become routes, which check the
    // setting. Fields that were not sent arrive as undefined and overwrite the stored ones, so a
    // client must send the whole profile.
    const { isMentor, ...profile } = profileOf(call.sent<MentoringProfile>() as Member);
    return profileOf(Object.assign(participant(call), profile));
  }),
  remove('/mentoring/profile', (call) => {
    const me = participant(call);
    // Leaving clears the profile and then the circle membership, as the two are stored apart.
    Object.assign(me, { isMentor: false, mentoringRegions: [], topics: [], departments: [], mentoringActive: false, mentorPdf: '', mentoringPolicyAccepted: false });
    const kreis = call.data.kreise.find('mentoring');
    kreis.members = kreis.members.filter((id) => id !== me._id);
    return 'OK';
  }),
  post('/mentoring/become-mentor', become(true)),
  post('/mentoring/become-mentee', become(false)),

  post('/mentoring/find-mentor', (call) => {
    const me = participant(call);
    // Compares objects and not ids, which relies on the caller being the same object that the
    // store holds. Availability is checked first, then the criteria.
    const found = call.data.members.where((member) => member !== me && isAvailable(member)).filter(fits(call.sent<MentoringSearchCriteria>()));
    return { list: found.map(participantRecord) };
  }),

  /** Each launch asks, also that of a guest. */
  get('/mentoring/request', listsOf),
  post('/mentoring/request', (call) => {
    const me = participant(call);
    const { receiverId, text, mentoringRegions, images, videos, documents } = call.sent<MentoringRequest & { receiverId: string }>();
    const mentor = call.data.members.get(receiverId);
    // Unknown, oneself and not available get the same answer.
    if (!mentor || mentor === me || !isAvailable(mentor)) return refuse(409, 'Hier kannst du gerade nicht anfragen.');
    // Just open requests block a new one. After a declined, cancelled or finished request the same
    // mentor can be asked again.
    const isAsked = call.data.mentoringRequests.where((request) => isOpen(request) && request.sender === me._id && request.receiver === mentor._id).length > 0;
    if (isAsked) return refuse(409, 'Diese Anfrage hast du schon gestellt.');
    return requestRecord(call.data, call.data.mentoringRequests.add({ sender: me._id, receiver: mentor._id, text, mentoringRegions, images, videos, documents }));
  }),
  patch('/mentoring/request/:id/:status', (call) => {
    const request = ownRequest(call, call.params.id);
    // Handled before the table because it is not a state: it settles the notice and leaves the
    // status alone. From the one who ended the request it has no effect.
    if (call.params.status === 'seen') {
      if (request.finisherId !== call.me._id) request.isInformed = true;
      return requestRecord(call.data, request);
    }
    const status = call.params.status as MentoringRequestStatus;
    const change = changes[status];
    // An unknown status has no entry, so the comparison with undefined refuses it before change.by
    // is read. From 'sent', the receiver may accept but not cancel; once accepted, either side may
    // finish.
    if (request.status !== change?.from || !change.by.some((side) => request[side] === call.me._id)) return refuse(409, 'Das ist bei dieser Anfrage nicht mehr möglich.');
    // isInformed is reset with each change, as an earlier 'seen' may have set it and would hide
    // the new state from the other side.
    return requestRecord(call.data, Object.assign(request, { status, finisherId: call.me._id, isInformed: false }));
  }),
  post('/mentoring/request/:id/repeat', (call) => {
    const { sender, receiver, status, text } = ownRequest(call, call.params.id);
    // ownRequest lets both sides in, so the sender is checked again here; reminders end once the
    // request has been answered or withdrawn.
    if (sender !== call.me._id || status !== 'sent') return refuse(409, 'Diese Anfrage ist nicht mehr offen.');
    // Both sides get the same mail, the sender as a copy.
    for (const id of [receiver, sender]) call.data.mails.add({ to: call.data.members.get(id)?.email, subject: 'Erinnerung: Mentoring-Anfrage', text });
    return 'OK';
  }),
];
