import { chosenBy, countVoters, optionLook, percentages } from './pollResults';

const member = (_id: string) => ({ _id, name: _id });

test('a member counts once an option, named by id or by record', () => {
  const options = [
    { _id: 'a', voters: [{ user: 'anna' }, { user: member('anna') }, { user: 'bert' }] },
    { _id: 'b', voters: [{ user: member('bert') }] },
    { _id: 'c' },
  ];
  expect(options.map(countVoters)).toEqual([2, 1, 0]);
  expect(chosenBy('bert', options)).toEqual(['a', 'b']);
  expect(chosenBy(undefined, options)).toEqual([]);
});

test.each([
  { counts: [0, 0], shares: [0, 0] },
  { counts: [1, 7], shares: [12.5, 87.5] },
  { counts: [3, 0, 1], shares: [75, 0, 25] },
])('$counts votes are $shares percent', ({ counts, shares }) => {
  expect(percentages(counts)).toEqual(shares);
});

test.each([
  { isCorrect: true, isChosen: false, isSolved: false, look: { tone: 'plain' } },
  { isCorrect: true, isChosen: true, isSolved: false, look: { tone: 'chosen', icon: 'check' } },
  { isCorrect: true, isChosen: true, isSolved: true, look: { tone: 'right', icon: 'check' } },
  { isCorrect: false, isChosen: true, isSolved: true, look: { tone: 'wrong', icon: 'close' } },
  { isCorrect: true, isChosen: false, isSolved: true, look: { tone: 'plain', icon: 'check' } },
  { isCorrect: false, isChosen: false, isSolved: true, look: { tone: 'plain' } },
])('an option of a quiz: right $isCorrect, chosen $isChosen, answered $isSolved', ({ isCorrect, isChosen, isSolved, look }) => {
  expect(optionLook({ correctAnswer: isCorrect }, isChosen, isSolved)).toEqual(look);
});
