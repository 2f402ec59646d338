/*
 * Writes the talk under the demo's posts and events, and looks it up again. `seedComments` goes
 * through the posts first and the events after them and returns one flat list, in which comments,
 * answers and remarks on events are told apart by the ids they carry. `commentsOn` and
 * `commentsOf` filter such a list by event or by post. Authors, likes and texts come from one
 * `Chance`, so the order of the draws is part of the result.
 */
import type { AttachmentRecord } from '../../src/api/AttachmentRecord';
import type { Association } from './association';
import { image, pdf, video } from './attachments';
import { Chance, newId } from './chance';
import { answers, remarks } from './commentTexts';
import type { Event } from './events';
import type { Kreis } from './kreise';
import { formerMember, type Member } from './members';
import type { PollOption, PollQuestion, Post } from './posts';
import { options, quiz } from './postTexts';
import { daysAgo, now } from './time';

/** A comment on a post or an event, or the answer to one. `commentRecord` (routes/comments.ts) makes of it what a reader gets. */
export interface Comment {
  _id: string;
  /** The id of the post. */
  commentableId?: string;
  /** The id of the event, under which nobody answers. */
  event?: string;
  /** The id of the comment that this one answers. */
  commentedEntityId?: string;
  commenter: string;
  /** Older records name nobody but an id. */
  hasBareCommenter?: boolean;
  content: string;
  time: string;
  liked_users: string[];
  questions: PollQuestion[];
  surveyQuestion?: string;
  multiAnswer?: boolean;
  survey: PollOption[];
  images: AttachmentRecord[];
  videos: AttachmentRecord[];
  documents: AttachmentRecord[];
}

/**
 * `fields` comes last and wins, even with an empty text: the remark `film` keeps its ''. The lists
 * are made anew on each call, so two comments don't share a default one.
 */
export const newComment = (fields: Partial<Comment>): Comment => ({
  _id: newId(),
  commenter: 'anna',
  content: '',
  time: now(),
  liked_users: [],
  questions: [],
  survey: [],
  images: [],
  videos: [],
  documents: [],
  ...fields,
});

export const commentsOn = ({ comments }: Association, eventId: string) => comments.where(({ event }) => event === eventId);

/** What a post tells of its comments. */
export function commentsOf({ comments }: Association, postId: string) {
  // Answers carry the post's id too, so they are in here. Under `umfrage` the seed puts 2 comments
  // and 4 answers: `commentsCount` is 2, `commentsAndRepliesCount` is 6. The latest time may be an
  // answer's, and it is undefined where nobody has written.
  const all = comments.where(({ commentableId }) => commentableId === postId);
  const own = all.filter(({ commentedEntityId }) => !commentedEntityId);
  return {
    comments: own.map(({ _id }) => _id),
    commentsCount: own.length,
    commentsAndRepliesCount: all.length,
    lastCommentedAt: all.map(({ time }) => time).sort().at(-1),
  };
}

/**
 * `replies` is how many answers to make up. `onPost` takes it out before the rest becomes a
 * comment.
 */
type Remark = Partial<Comment> & { replies?: number };

/** The youngest first. What is missing, `seedComments` adds. */
const knownRemarks: Record<string, Remark[]> = {
  lang: [
    { _id: 'frage', commenter: 'cem', content: 'Gilt das auch für Verfahren, die schon laufen?', replies: 25 },
    { _id: 'skizze', commenter: 'luna', content: 'So sah unser Blatt Papier aus:', images: [image('plan'), image('workshop')] },
    { _id: 'zustimmung', commenter: 'bo', content: 'Punkt 3 hängt ab heute über meinem Schreibtisch.', replies: 10 },
    { _id: 'ohne-namen', commenter: 'maximiliane', hasBareCommenter: true, content: 'Aus der alten App übernommen: Das gab es 2019 schon einmal.' },
    { _id: 'ausgetreten', commenter: formerMember, content: 'Ich war bei einem der elf dabei und kann das bestätigen.' },
    { _id: 'film', commenter: 'bert', content: '', videos: [video('mulde')] },
    { _id: 'leitfaden', commenter: 'anna', content: 'Für alle, die nachgefragt haben:', documents: [pdf('leitfaden', 'Leitfaden Regenwasser für Straßen & Plätze.pdf')] },
    { _id: 'raetsel', commenter: 'luna', content: '', questions: [quiz('Wie viele Verfahren enden vor dem ersten Termin?', 'jedes fünfte', 'jedes zweite', 'keines')] },
    { _id: 'termin', commenter: 'cem', content: 'Wollen wir uns dazu treffen?', surveyQuestion: 'Wann?', multiAnswer: true, survey: options('Montag', 'Dienstag', 'Freitag') },
    ...Array.from({ length: 16 }, () => ({})),
  ],
  umfrage: [
    { _id: 'pflege', commenter: 'bert', content: 'Bei uns ist es die Pflege. Nach zwei Sommern ist jede Mulde ein Gebüsch.', replies: 4 },
    { _id: 'geld', commenter: 'luna', content: 'Geld. Immer Geld.' },
  ],
};

export function seedComments(posts: Post[], events: Event[], members: Member[], kreise: Kreis[], isLarge: boolean): Comment[] {
  const chance = new Chance(31);
  // The demo accounts say only what is known above.
  const others = members.filter(({ _id, isGuest }) => !isGuest && !['anna', 'bert', 'cem', 'nora'].includes(_id)).map(({ _id }) => _id);
  const known = new Set(others);
  // Demo accounts, guests and former members drop out of the circles here. A list can end up
  // empty, and then `somebody` falls back to Luna. A post whose `post_type` is no circle's id
  // finds no list at all and draws from all `others`.
  const readersOf = new Map(kreise.map((kreis) => [kreis._id, kreis.members.filter((id) => known.has(id))]));
  const somebody = (readers = others) => readers[chance.between(0, readers.length - 1)] ?? 'luna';

  /** Some texts, none twice in a short list. */
  const say = (texts: readonly string[]) => {
    // The start is random, the steps are not: from 16, the 18 remarks go on with 17, 0 and 1.
    const start = chance.between(0, texts.length - 1);
    return (place: number) => texts[(start + place) % texts.length];
  };

  /** Each a little older than the one before it. */
  const between = (start: string, count: number) => {
    // The age is cut into `count + 1` slices, and a time is drawn from each but the oldest. For 3
    // times in 8 days a slice is 2 days long: 0–2, 2–4 and 4–6 days ago. The free slice keeps the
    // earliest comment clear of the start.
    const age = Date.now() - Date.parse(start);
    return Array.from({ length: count }, (_none, index) => new Date(Date.now() - (age * (index + chance.next())) / (count + 1)).toISOString());
  };

  const onPost = ({ _id: commentableId, post_type, createdAt }: Post) => {
    const readers = readersOf.get(post_type);
    const some: Remark[] = Array.from({ length: chance.happens(0.6) ? chance.between(1, 9) : 0 }, () => ({ replies: chance.happens(0.3) ? chance.between(1, 4) : 0 }));
    // With the 25 known ones that makes 2000 comments. These stand last and so become the oldest.
    const more: Remark[] = isLarge && commentableId === 'lang' ? Array.from({ length: 1975 }, () => ({})) : [];
    const written = [...(knownRemarks[commentableId] ?? some), ...more];
    const times = between(createdAt, written.length);
    const remark = say(remarks);
    return written.flatMap(({ replies = 0, ...fields }, index) => {
      const comment = newComment({
        _id: `${commentableId}-c${index}`, commentableId, commenter: somebody(readers), content: remark(index),
        liked_users: chance.some(others, chance.happens(0.4) ? chance.between(1, 12) : 0), time: times[index], ...fields,
      });
      const answer = say(answers);
      // Answers lie between their comment and now. They repeat the post's id, without which
      // `commentsOf` would not count them.
      const answered = between(comment.time, replies).map((time, place) =>
        newComment({ _id: `${comment._id}-a${place}`, commentableId, commentedEntityId: comment._id, commenter: somebody(readers), content: answer(place), time }));
      return [comment, ...answered];
    });
  };

  const onEvent = ({ _id: event }: Event, place: number) => {
    const remark = say(remarks);
    // The first event gets 14 comments, the others the last digit of their place: the eleventh
    // (place 10) none, the twelfth one.
    return between(daysAgo(9), place === 0 ? 14 : place % 10).map((time, index) =>
      newComment({ _id: `${event}-c${index}`, event, commenter: index === 1 ? formerMember : somebody(), content: remark(index), time }));
  };

  return [...posts.flatMap(onPost), ...events.flatMap(onEvent)];
}
