import { circleLabel, nextStep } from './postSteps';

const circle = (name: string) => ({ _id: name, name, isTicked: false });
const nothingAsked = { hasSubject: false, showToGuests: 'yes' as const };
const plain = { text: 'Hallo', kreiseForNews: [circle('a')], newsfeed_popup: false, disable_guest_function: false };

test.each([
  ['a text without questions', nothingAsked, plain, 'send'],
  ['circles to choose', nothingAsked, { ...plain, newsfeed_popup: true }, 'circles'],
  ['none in the feed of a circle', nothingAsked, { ...plain, newsfeed_popup: true, kreiseId: 'b' }, 'send'],
  ['none where there are none', nothingAsked, { ...plain, newsfeed_popup: true, kreiseForNews: [] }, 'send'],
  ['a photo alone', nothingAsked, { ...plain, text: '' }, 'subject'],
  ['a suggested subject', nothingAsked, { ...plain, subjectSuggestion: 'standard' }, 'subject'],
  ['a subject that is there', { ...nothingAsked, hasSubject: true }, { ...plain, subjectSuggestion: 'optional' }, 'send'],
  ['guests', { hasSubject: true, showToGuests: 'ask' as const }, plain, 'guests'],
  ['an association without guests', { hasSubject: true, showToGuests: 'ask' as const }, { ...plain, disable_guest_function: true }, 'send'],
])('before a post with %s goes out', (_name, answers, situation, step) => {
  expect(nextStep(answers, situation)).toBe(step);
});

test('a post to three circles names the first one', () => {
  expect([circleLabel(), circleLabel([circle('a')]), circleLabel(['a', 'b', 'c'].map(circle))]).toEqual(['', 'a', 'a +2']);
});
