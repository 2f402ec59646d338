/*
 * Fills the demo's mentoring programme: who takes part, what they have asked of each other, and
 * the group and posts around it. `addMentoring` takes the finished member list and returns a new
 * one, in which a few members have a fixed profile, some others are made mentors, and the rest
 * stay as they were. The seeds for requests, group and posts refer to the same member ids as the
 * fixed profiles, so renaming an id means changing it in each of these places. They are functions,
 * so each call builds new records.
 */
import type { AttachmentRecord } from '../../src/api/AttachmentRecord';
import type { MentoringRequestStatus } from '../../src/api/mentoring';
import { image, pdf } from './attachments';
import { Chance, newId } from './chance';
import { newKreis } from './kreise';
import { formerMember, type Member } from './members';
import { newPost } from './posts';
import { daysAgo, inDays } from './time';

/** A mentee's request to a mentor, and the mentorship that comes of it. `requestRecord` (routes/mentoring.ts) makes of it what the two get. */
export interface MentoringRequest {
  _id: string;
  /** The mentee's id. */
  sender: string;
  /** The mentor's. */
  receiver: string;
  status: MentoringRequestStatus;
  text: string;
  mentoringRegions: string[];
  images: AttachmentRecord[];
  videos: AttachmentRecord[];
  documents: AttachmentRecord[];
  /** Who made the last change. */
  finisherId?: string;
  /** The other side has been told of it. */
  isInformed: boolean;
}

/**
 * `fields` is spread last and wins over the defaults, even where it holds an explicit `undefined`:
 * the seeded request from `formerMember` ends up with no `text` and no `images`, not with an empty
 * string and list. It takes one parameter, so it can be handed to `map` directly.
 */
export const newMentoringRequest = (fields: Partial<MentoringRequest>): MentoringRequest => ({
  _id: newId(),
  sender: 'cem',
  receiver: 'bert',
  status: 'sent',
  text: '',
  mentoringRegions: [],
  images: [],
  videos: [],
  documents: [],
  isInformed: false,
  ...fields,
});

/** What members choose from. */
export const mentoringOptions = {
  mentoringRegions: [
    'Berlin-Brandenburg', 'Hamburg und Schleswig-Holstein', 'Rhein-Ruhr', 'München und Oberbayern', 'Mitteldeutschland', 'Bodensee-Alpenrhein',
    'Württemberg', 'Ausland (alle Länder außerhalb des Europäischen Wirtschaftsraums)',
  ],
  topics: [
    'Berufseinstieg', 'Selbstständigkeit', 'Führung & Verantwortung', 'Wettbewerbe', 'Promotion', 'Vereinbarkeit von Familie und Beruf', 'Verwaltung und Politik',
  ],
  departments: ['Stadtplanung', 'Landschaftsarchitektur', 'Verkehrsplanung', 'Geoinformatik', 'Denkmalpflege'],
};

/** A mentor of this kind takes requests about everything. */
export const everything = 'Alle';

type Profile = Pick<Member, 'isMentor' | 'mentoringActive' | 'mentoringRegions' | 'topics' | 'departments' | 'mentorPdf'>;

/**
 * Keyed by member id. Those without `isMentor` have only their regions here; they are the senders
 * in `seedMentoringRequests`, while bert and maximiliane receive. An entry also keeps its member
 * out of the choice of further mentors in `addMentoring`.
 */
const profiles: Record<string, Profile> = {
  bert: { isMentor: true, mentoringActive: true, mentoringRegions: ['Rhein-Ruhr'], topics: ['Berufseinstieg', 'Verwaltung und Politik'], departments: ['Verkehrsplanung'] },
  maximiliane: {
    isMentor: true, mentoringActive: true, mentoringRegions: ['München und Oberbayern', 'Bodensee-Alpenrhein', 'Württemberg'],
    topics: ['Promotion', 'Führung & Verantwortung', 'Berufseinstieg'], departments: ['Landschaftsarchitektur', 'Stadtplanung'],
    mentorPdf: pdf('mentorin', 'Profil.pdf').url,
  },
  cem: { mentoringRegions: ['Hamburg und Schleswig-Holstein'] },
  luna: { mentoringRegions: ['Berlin-Brandenburg'] },
  bo: { mentoringRegions: ['Rhein-Ruhr'] },
  wanda: { mentoringRegions: ['München und Oberbayern'] },
};

/** Mentors among those of whom the association knows little more than their names. */
function somebody(place: number, chance: Chance): Profile {
  // One has no time, of one nothing else is known, and one takes everything.
  if (place === 1) return { isMentor: true, mentoringActive: false, mentoringRegions: ['Rhein-Ruhr'], topics: ['Berufseinstieg'], departments: ['Stadtplanung'] };
  // Regions, topics and departments are left out altogether, so whatever the member record held
  // before stays, be it nothing.
  if (place === 2) return { isMentor: true, mentoringActive: true };
  const { mentoringRegions, topics, departments } = mentoringOptions;
  // The draws happen in the order of these properties. Place 3 skips the one for topics and gets
  // `['Alle']`; moving or adding a draw shifts what later mentors get from the same `Chance`.
  return {
    isMentor: true,
    mentoringActive: true,
    mentoringRegions: chance.some(mentoringRegions, chance.between(1, 3)),
    topics: place === 3 ? [everything] : chance.some(topics, chance.between(1, 4)),
    departments: chance.some(departments, chance.between(1, 2)),
  };
}

/** Gives some members their part in the programme. */
export function addMentoring(members: Member[], isLarge: boolean) {
  const chance = new Chance(21);
  // Guests, members with a fixed profile, and anna and nora are never made mentors by chance.
  const others = members.filter(({ _id, isGuest }) => !isGuest && !profiles[_id] && !['anna', 'nora'].includes(_id));
  // Every fifth of the others, up to the limit. `index` counts the others and `place` the chosen:
  // the others at 0, 5, 10 and 15 get places 0, 1, 2 and 3, so the special cases in `somebody`
  // need at least 16 others to all occur.
  const mentors = new Map(others.filter((_member, index) => index % 5 === 0).slice(0, isLarge ? 800 : 12).map(({ _id }, place) => [_id, somebody(place, chance)]));
  return members.map((member): Member => {
    const profile = profiles[member._id] ?? mentors.get(member._id);
    // The profile overrides the member's own values, but only for the keys it has. The policy
    // counts as accepted for mentees with a profile too. Members are copied, not changed in place,
    // and keep their order.
    return profile ? { ...member, ...profile, mentoringPolicyAccepted: true } : member;
  });
}

/**
 * Three requests to bert keep the default status, two to maximiliane are accepted, with her as the
 * one who made the last change. Without `as const` the status would widen to `string` and no
 * longer fit the parameter of `newMentoringRequest`.
 */
export const seedMentoringRequests = () =>
  [
    {
      _id: 'cem-bert', sender: 'cem', receiver: 'bert', mentoringRegions: ['Rhein-Ruhr'], images: [image('tram')], documents: [pdf('fruehjahr', 'Programm.pdf')],
      text: 'Lieber Bert,\n\nich möchte von der Hochschule in ein Verkehrsplanungsbüro wechseln und suche jemanden, der den Weg schon gegangen ist.\n\nMit freundlichen Grüßen\n\nCem O’Connor',
    },
    { _id: 'luna-bert', sender: 'luna', receiver: 'bert', text: 'Hallo Bert! 🌻 Wie leitet man ein Projekt, in dem alle älter sind als man selbst?' },
    { sender: formerMember, receiver: 'bert', text: undefined, images: undefined },
    { _id: 'bo-maximiliane', sender: 'bo', receiver: 'maximiliane', status: 'accepted' as const, finisherId: 'maximiliane', isInformed: true, text: 'Ich schreibe an meiner Dissertation.' },
    { _id: 'wanda-maximiliane', sender: 'wanda', receiver: 'maximiliane', status: 'accepted' as const, finisherId: 'maximiliane', isInformed: true },
  ].map(newMentoringRequest);

/**
 * Its `_id` is the `post_type` of the posts below, and their senders are all among its members.
 * Those posts run from young to old: index 0 is `mentoring-1`, 401 days old and titled 12, index
 * 11 is `mentoring-12`, 500 days old and titled 1.
 */
export const mentoringKreis = () =>
  newKreis({
    _id: 'mentoring', name: 'Mentoring', admins: ['maximiliane'], members: ['maximiliane', 'luna', 'bo', 'wanda'],
    description: 'Neues aus dem Mentoring-Programm.',
  });

/** Older than what the main feeds begin with. */
export const seedMentoringPosts = () => [
  newPost({
    _id: 'mentoring-auftakt', sender: 'maximiliane', post_type: 'mentoring', createdAt: daysAgo(400), pinnedUntil: inDays(60), images: [image('workshop')],
    content: 'Willkommen im Mentoring! Wer neu ist: Beginnt mit eurem Profil, dann findet ihr einander.',
  }),
  ...Array.from({ length: 12 }, (_none, index) =>
    newPost({
      _id: `mentoring-${index + 1}`, sender: ['maximiliane', 'bo', 'luna'][index % 3], post_type: 'mentoring', createdAt: daysAgo(401 + index * 9),
      content: `Mentoring-Treffen ${12 - index}: Wir haben gefragt, was ein gutes erstes Gespräch ausmacht. Zuhören, sagen alle.`,
    })),
];

/** As the office writes it: plain paragraphs, one with a look of its own, links of both schemes. */
export const mentoringPage = `<h1>Mentoring</h1>
<p>Wer schon länger plant, begleitet andere ein Jahr lang: beim Berufseinstieg, beim ersten eigenen Büro oder auf dem Weg in die Verwaltung.</p>
<h2>So geht es</h2>
<ol><li>Füllt euer Mentoring-Profil aus.</li><li>Sucht nach Region, Themen und Fachbereich.</li><li>Schreibt eine Anfrage in euren eigenen Worten.</li></ol>
<p style="color: #9a5a12"><b>Neu:</b> Mentorinnen und Mentoren können ihr Profil als PDF hinterlegen.</p>
<p>Antworten auf viele Fragen stehen auf <a href="https://example.org/mentoring">unserer Seite</a>, ältere Berichte im <a href="http://archiv.example.org/mentoring">Archiv</a>.</p>
<script>document.body.innerHTML = 'This must never be seen'</script>`;
