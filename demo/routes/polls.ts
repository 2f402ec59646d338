/*
 * Holds the voting rules for two kinds of poll: questions, each with its own options, and the flat
 * survey list. Both store votes inside the option and share add and withdraw, which change the
 * stored option directly. Before polls go out, questionsOf and surveyOf copy them and replace the
 * voters, so the stored votes stay untouched. Anonymity applies to questions and not to surveys.
 */
import type { Association } from '../data/association';
import { newId } from '../data/chance';
import type { Member } from '../data/members';
import type { PollOption, PollQuestion, Post } from '../data/posts';
import { now } from '../data/time';
import { refuse } from '../server/answers';
import { pageOf } from '../server/paged';
import type { Call } from '../server/router';
import { lineOf } from './members';

type Asked = Pick<Call<string, Member>, 'data' | 'me'>;
/** A post or a comment. */
type Polled = Pick<Post, '_id' | 'questions' | 'survey' | 'multiAnswer'>;

/** Polls as they arrive, without ids, become ones to vote in. */
export const newPolls = (questions: PollQuestion[] = []): PollQuestion[] =>
  questions.map(({ options, ...question }) => ({
    ...question,
    _id: newId(),
    options: options.map(({ title, correctAnswer }) => ({ _id: newId(), title, correctAnswer, voters: [] })),
  }));

/**
 * Gives undefined for an id without a member, so that a vote still counts while its user is no
 * longer named.
 */
export const stillMember = ({ members }: Association, id: string) => members.get(id)?._id;

/** In an anonymous poll nobody but its author learns who voted for what; the own vote stays readable. */
const votersFor = ({ data, me }: Asked, { isAnonym }: PollQuestion, { _id, voters }: PollOption, author: string) =>
  isAnonym && author !== me._id
    ? voters.map((vote, index) => (vote.user === me._id ? vote : { user: `${_id}-${index}` }))
    : voters.map(({ user, time }) => ({ user: stillMember(data, user), time }));

/**
 * With isAnonym set, votes of others become placeholders without a time: the second vote on option
 * x turns into x-1. The number of voters stays right, and the caller still finds his own vote.
 */
export const questionsOf = (asked: Asked, { questions }: Polled, author: string) =>
  questions.map((question) => ({
    ...question,
    options: question.options.map((option) => ({ ...option, voters: votersFor(asked, question, option, author) })),
  }));

/**
 * A voter who has left keeps an entry with user undefined, so that counts do not shrink.
 */
const votesOf = (data: Association, { voters }: PollOption) => voters.map(({ user, time }) => ({ user: lineOf(data, user), time }));

export const surveyOf = (data: Association, { survey }: Polled) => survey.map((option) => ({ ...option, voters: votesOf(data, option) }));

const optionIn = (options: PollOption[], id: string) => options.find(({ _id }) => _id === id) ?? refuse(404, 'Diese Antwort gibt es nicht mehr.');
const hasVoted = (options: PollOption[], { _id }: Member) => options.some(({ voters }) => voters.some(({ user }) => user === _id));

/**
 * With onlyOne, a vote on any option blocks another. Without it, just a second vote on the same
 * option does: after voting for A, B is still possible, but A again is refused.
 */
function add(options: PollOption[], id: string, me: Member, onlyOne: boolean) {
  const option = optionIn(options, id);
  if (hasVoted(onlyOne ? options : [option], me)) return refuse(400, 'Du hast schon abgestimmt.');
  option.voters.push({ user: me._id, time: now() });
}

/**
 * Without a vote by this member the list stays as it is, and no error is raised.
 */
function withdraw(options: PollOption[], id: string, me: Member) {
  const option = optionIn(options, id);
  option.voters = option.voters.filter(({ user }) => user !== me._id);
}

/**
 * The client sends just an option id, so the question is found through its options. This needs
 * option ids that are unique within the post.
 */
const pollWith = ({ questions }: Polled, optionId: string) =>
  questions.find(({ options }) => options.some(({ _id }) => _id === optionId)) ?? refuse(404, 'Diese Antwort gibt es nicht mehr.');

export function addVote({ me }: Asked, polled: Polled, optionId: string) {
  const { type, options } = pollWith(polled, optionId);
  // Every type other than 'multi' allows a single vote, a quiz included.
  add(options, optionId, me, type !== 'multi');
}

export function removeVote({ me }: Asked, polled: Polled, optionId: string) {
  const { type, options } = pollWith(polled, optionId);
  // Checked before withdraw, as otherwise a quiz could be answered again after removing the first
  // try.
  if (type === 'quiz') return refuse(400, 'Eine Quizantwort lässt sich nicht zurücknehmen.');
  withdraw(options, optionId, me);
}

export function listVotes({ data, me }: Asked, polled: Polled, author: string, optionId: string) {
  const { isAnonym, options } = pollWith(polled, optionId);
  if (isAnonym && author !== me._id) return refuse(403, 'Diese Umfrage ist anonym.');
  // Voters without a member record are left out here, so the list can be shorter than the number
  // of votes.
  return optionIn(options, optionId).voters.flatMap(({ user }) => lineOf(data, user) ?? []);
}

// The older kind.

export function addSurveyVote({ data, me }: Asked, polled: Polled, optionId: string) {
  // A missing multiAnswer means one vote per member.
  add(polled.survey, optionId, me, !polled.multiAnswer);
  return { _id: polled._id, survey: surveyOf(data, polled) };
}

export function removeSurveyVote({ data, me }: Asked, polled: Polled, optionId: string) {
  withdraw(polled.survey, optionId, me);
  return { _id: polled._id, survey: surveyOf(data, polled) };
}

/**
 * Pages the votes with their times. Departed voters keep their place here, unlike in listVotes.
 */
export const listSurveyVotes = ({ data, query }: Pick<Call, 'data' | 'query'>, { survey }: Polled, optionId: string) =>
  pageOf(votesOf(data, optionIn(survey, optionId)), query.page, query.limit);
