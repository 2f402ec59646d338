import { canSave, profileOf } from './profile';

const region = { mentoringRegions: ['Nord'] };
const mentee = { ...region, mentoringPolicyAccepted: true };

test.each([
  ['a mentee with a region', mentee, [true, true]],
  ['a mentee without one', { mentoringPolicyAccepted: true }, [false, false]],
  ['a mentee who has not consented', region, [false, false]],
  ['a mentor without topics', { ...mentee, isMentor: true }, [false, true]],
  ['a mentor with one', { ...mentee, isMentor: true, topics: ['Führung'] }, [true, true]],
])('%s can save where topics are asked for, and elsewhere', (_who, user, expected) => {
  expect([false, true].map((hasNoTopics) => canSave(profileOf(user), hasNoTopics))).toEqual(expected);
});
