/*
 * Keeps contacts as mutual pairs, along with the requests that lead to them. A request runs from
 * sender to receiver and comes with a notification. Accepting, declining or withdrawing it goes
 * through requestOf and close, which remove both, and only accepting adds a contact. Direction
 * matters to requestOf: the caller is the receiver when accepting or declining, and the sender
 * when withdrawing.
 */
import type { MemberReport } from '../../src/api/requests';
import type { Association } from '../data/association';
import type { Member } from '../data/members';
import type { ContactRequest } from '../data/requests';
import { refuse } from '../server/answers';
import { pageOf } from '../server/paged';
import { get, post, type Call } from '../server/router';
import { lineOf, othersRecord } from './members';

const nameOf = ({ name, lastname }: Member) => `${name} ${lastname}`;

/**
 * Wraps a handler so that guests are refused before it runs. Param hands the names in the path on
 * to the type of the handler's params.
 */
const forMembers = <Param extends string>(answer: (call: Call<Param, Member>) => unknown) => (call: Call<Param, Member>) =>
  call.me.isGuest ? refuse(403, 'Kontakte haben nur Mitglieder.') : answer(call);

/** The open request between two members, of which one is whoever asks. */
const requestOf = ({ requests }: Association, sender: string, receiver: string) =>
  requests.where((request) => request.sender === sender && request.receiver === receiver)[0] ?? refuse(404, 'Diese Anfrage ist nicht mehr offen.');

/** The notice goes with it. */
function close({ requests, notifications }: Association, { _id, sender, receiver }: ContactRequest) {
  requests.remove(_id);
  // The notice holds no request id, so it is recognised by its type, its receiver and the sender
  // stored as entity.
  const told = notifications.where((notice) => notice.type === 'contact-request' && notice.receiver === receiver && notice.entity === sender);
  for (const notice of told) notifications.remove(notice._id);
}

export const contactRoutes = [
  get('/v2/contact/:userId/:page/:limit', ({ data, me, params, query }) => {
    if (me.isGuest || params.userId !== me._id) return refuse(403, 'Kontakte sieht nur, wem sie gehören.');
    const text = (query.searchkey ?? '').trim().toLowerCase();
    // Contacts without a member record drop out, because the empty array adds nothing to the
    // flattened list.
    const known = contactsOf(data, me._id).flatMap((id) => data.members.get(id) ?? []);
    // Filtering comes before paging, so total counts the matches. Without a searchkey the text is
    // empty, and each name includes that.
    const found = known.filter((member) => nameOf(member).toLowerCase().includes(text)).sort((one, other) => nameOf(one).localeCompare(nameOf(other), 'de'));
    return { data: pageOf(found, params.page, params.limit).map((member) => othersRecord(data, member)), total: found.length, page: Number(params.page) };
  }),
  post('/v2/contact/remove/:userId', ({ data, me, params }) => {
    // Both ids must be in the pair, in either order, so each side can end the contact.
    const [contact] = data.contacts.where(({ members }) => members.includes(me._id) && members.includes(params.userId));
    if (!contact) return refuse(404, 'Dieser Kontakt besteht nicht mehr.');
    data.contacts.remove(contact._id);
    return params.userId;
  }),

  get('/v2/contactrequests', forMembers(({ data, me }) => {
    const sent = data.requests.where(({ sender }) => sender === me._id);
    const received = data.requests.where(({ receiver }) => receiver === me._id);
    return {
      sent_contact_request: sent.map(({ _id, receiver }) => ({ _id, id: lineOf(data, receiver) })),
      pending_contact_request: received.map(({ _id, sender }) => ({ _id, id: lineOf(data, sender) })),
    };
  })),
  get('/v2/contact/pendingrequest/:userId', forMembers(({ data, me, params }) => requestOf(data, params.userId, me._id))),
  get('/v2/contact/sentrequest/:userId', forMembers(({ data, me, params }) => requestOf(data, me._id, params.userId))),
  post('/v2/contact/request/:userId', forMembers(({ data, me, params, sent }) => {
    const { _id: receiver } = data.members.find(params.userId);
    if (receiver === me._id) return refuse(400, 'Du kannst dich nicht selbst anfragen.');
    // Asking is pointless once the pair exists, and accepting again would store it twice.
    if (contactsOf(data, me._id).includes(receiver)) return refuse(400, 'Ihr kennt euch schon.');
    // Looks in one direction only. If the other member has already asked, both requests can be
    // open at the same time.
    if (data.requests.where((request) => request.sender === me._id && request.receiver === receiver).length > 0) return refuse(400, 'Deine Anfrage ist schon unterwegs.');
    data.requests.add({ sender: me._id, receiver, message: sent<{ message: string }>().message });
    // The entity has to be the sender's id, since close finds the notice by it.
    data.notifications.add({ receiver, type: 'contact-request', entity: me._id });
  })),
  post('/v2/contact/add/:userId', forMembers(({ data, me, params }) => {
    close(data, requestOf(data, params.userId, me._id));
    // A request the caller sent the other way is settled by the same contact. Left open, it could
    // be accepted later and add the pair again.
    for (const own of data.requests.where(({ sender, receiver }) => sender === me._id && receiver === params.userId)) close(data, own);
    data.contacts.add({ members: [me._id, params.userId] });
  })),
  post('/v2/contact/decline/:userId', forMembers(({ data, me, params }) => close(data, requestOf(data, params.userId, me._id)))),
  post('/v2/contact/cancelRequest/:userId', forMembers(({ data, me, params }) => close(data, requestOf(data, me._id, params.userId)))),

  post('/v2/report/:userId', forMembers(({ data, me, params, sent }) => {
    // Sender and member come after the spread, so they win over fields of the same name in the
    // body.
    data.reports.add({ ...sent<MemberReport>(), sender: me._id, member: data.members.find(params.userId)._id });
  })),
];

/** The ids of a member's contacts. */
export function contactsOf({ contacts }: Association, memberId: string) {
  // For a pair [anna, cem], asking for anna gives cem and asking for cem gives anna.
  return contacts.where(({ members }) => members.includes(memberId)).flatMap(({ members }) => members.filter((id) => id !== memberId));
}
