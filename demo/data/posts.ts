import type { AttachmentRecord } from '../../src/api/AttachmentRecord';
import { Chance, newId } from './chance';
import type { Kreis } from './kreise';
import { formerMember, type Member } from './members';
import { postTexts } from './postTexts';
import { daysAgo, hoursAgo, now } from './time';

export interface PollOption {
  _id: string;
  title: string;
  voters: { user: string; time: string }[];
  correctAnswer?: boolean;
}

export interface PollQuestion {
  _id: string;
  text: string;
  type: 'single' | 'multi' | 'freeText' | 'quiz';
  isAnonym: boolean;
  options: PollOption[];
}

/** A post. `postRecord` (routes/posts.ts) makes of it what a reader gets. */
export interface Post {
  _id: string;
  /** A member id; whoever has left the association has left the post behind. */
  sender: string;
  content: string;
  /** Of the mail that tells of it. */
  subject?: string;
  createdAt: string;
  editedAt?: string;
  /** When an administrator moved it to the top. */
  movedUpAt?: string;
  pinnedUntil?: string;
  /** "news", or the id of its circle. */
  post_type: string;
  showToGuests: 'yes' | 'no';
  liked_users: string[];
  questions: PollQuestion[];
  surveyQuestion?: string;
  multiAnswer?: boolean;
  survey: PollOption[];
  images: AttachmentRecord[];
  videos: AttachmentRecord[];
  documents: AttachmentRecord[];
  isEmailPost?: boolean;
  isDisabledLinkPreview?: boolean;
  /** The id of the event that the post announces. */
  event?: string;
}

export const newPost = (fields: Partial<Post>): Post => ({
  _id: newId(),
  sender: 'anna',
  content: '',
  createdAt: now(),
  post_type: 'news',
  showToGuests: 'yes',
  liked_users: [],
  questions: [],
  survey: [],
  images: [],
  videos: [],
  documents: [],
  ...fields,
});

/** Gives each option some voters of its own, the first one the most; of one circle's members nobody votes twice. */
function vote(options: PollOption[], voters: string[], chance: Chance): PollOption[] {
  const waiting = chance.some(voters, chance.between(4, 30));
  const groups = options.map((_option, index) => {
    const left = options.length - index;
    return waiting.splice(0, left === 1 ? waiting.length : chance.between(0, Math.ceil((2 * waiting.length) / left)));
  });
  groups.sort((a, b) => b.length - a.length);
  return options.map((option, index) => ({
    ...option,
    voters: (groups[index] ?? []).map((user) => ({ user, time: hoursAgo(chance.between(1, 90)) })),
  }));
}

/** Below the first posts, somebody who has left had liked each third one, and voted in every poll. */
function addFormer({ liked_users, questions, survey }: Post, index: number) {
  if (index % 3 === 0) liked_users.unshift(formerMember);
  for (const [first] of [survey, ...questions.map(({ options }) => options)]) first?.voters.unshift({ user: formerMember, time: daysAgo(400) });
}

/** In hours. The younger a post, the closer it stands to the next one. */
const ageOf = (index: number, chance: Chance) => 0.2 + index * 3 + Math.min(index, 60) ** 2 * 0.9 + chance.next() * 2;

export function seedPosts(members: Member[], kreise: Kreis[], size: number): Post[] {
  const chance = new Chance(15747);
  // The demo accounts have neither liked nor voted yet.
  const others = new Set(members.map(({ _id }) => _id).filter((id) => !['anna', 'bert', 'cem', 'gabi', 'nora'].includes(id)));
  const everyone = [...others];
  const readersOf = new Map(kreise.map((kreis) => [kreis._id, kreis.members.filter((id) => others.has(id))]));
  const homeOf = new Map(members.map(({ _id, wohnort }) => [_id, wohnort]));
  return Array.from({ length: size }, (_none, index) => {
    const round = Math.floor(index / postTexts.length);
    const text = postTexts[index % postTexts.length] ?? {};
    const age = ageOf(index, chance);
    const readers = readersOf.get(text.post_type ?? '') ?? everyone;
    // "Moin aus Kiel!" comes from somebody who lives there.
    const isNamed = (home?: string) => Boolean(home && text.content?.includes(home));
    const locals = readers.filter((reader) => isNamed(homeOf.get(reader)));
    const authors = locals.length ? locals : readers;
    const id = text._id ?? `post-${index % postTexts.length}`;
    const post = newPost({
      sender: chance.pick([authors[0] ?? 'anna', ...authors]),
      liked_users: chance.some(readers, chance.happens(0.85) ? chance.between(0, 28) : 0),
      ...text,
      _id: round ? `${id}-${round}` : id,
      createdAt: hoursAgo(age),
      // Only this year's posts stay on top.
      pinnedUntil: round ? undefined : text.pinnedUntil,
    });
    post.questions = post.questions.map((question) => ({ ...question, options: vote(question.options, readers, chance) }));
    post.survey = vote(post.survey, readers, chance);
    if (index > 12) addFormer(post, index);
    return post;
  });
}
