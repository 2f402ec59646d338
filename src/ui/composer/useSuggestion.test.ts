import { act, renderHook } from '@testing-library/react-native';
import { useSuggestion } from './useSuggestion';

type Act = (suggestion: ReturnType<typeof useSuggestion>) => unknown;
const type = (text: string): Act => ({ type }) => type(text);
const nothing: Act = () => {};

test.each<[string, { before: Act; meanwhile: Act; fails?: boolean; stands: object }]>([
  ['fills an empty field', { before: nothing, meanwhile: nothing, stands: { value: 'Vorschlag', id: 's1' } }],
  ['replaces what stood there when it was asked for', { before: type('Eigenes'), meanwhile: nothing, stands: { value: 'Vorschlag', id: 's1' } }],
  ['comes too late for who types', { before: nothing, meanwhile: type('Eigenes'), stands: { value: 'Eigenes', id: '' } }],
  ['fails, and something else stands in', { before: nothing, meanwhile: nothing, fails: true, stands: { value: 'Beitrag', id: '' } }],
  ['fails, and something else stands in for emptied words', { before: type(''), meanwhile: nothing, fails: true, stands: { value: 'Beitrag', id: '' } }],
  ['fails, and the own words stay', { before: type('Eigenes'), meanwhile: nothing, fails: true, stands: { value: 'Eigenes', id: '' } }],
  ['is no longer wanted', { before: nothing, meanwhile: ({ reset }) => reset(), stands: { value: '', id: '' } }],
])('a suggestion %s', async (_name, { before, meanwhile, fails = false, stands }) => {
  let answer = () => {};
  const ask = () => new Promise<{ text: string; id: string }>((resolve, reject) => (answer = () => (fails ? reject(new Error('late')) : resolve({ text: 'Vorschlag', id: 's1' }))));
  const { result } = renderHook(() => useSuggestion({ ask, otherwise: 'Beitrag' }));
  await act(async () => void before(result.current));
  await act(async () => void result.current.generate());
  await act(async () => void meanwhile(result.current));
  await act(async () => answer());
  expect(result.current).toMatchObject({ ...stands, loading: false });
});

test.each([
  ['a suggestion is back', false, 'Vorschlag'],
  ['what only stood in for one is not', true, ''],
])('after a refused post %s', async (_name, fails, expected) => {
  const ask = async () => (fails ? Promise.reject(new Error('late')) : { text: 'Vorschlag', id: 's1' });
  const { result } = renderHook(() => useSuggestion({ ask, otherwise: 'Beitrag' }));
  await act(async () => void result.current.generate());
  const { reset, giveBack } = result.current;
  await act(async () => reset());
  await act(async () => giveBack());
  expect(result.current.value).toBe(expected);
});
