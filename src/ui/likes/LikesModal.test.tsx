import { backEnd } from '../../../tests/backEnd';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/state/store';
import { LanguageContextProvider } from '@/texts/LanguageContext';
import { LikesModal } from './LikesModal';

jest.mock('@react-navigation/native', () => ({ ...jest.requireActual('@react-navigation/native'), useIsFocused: () => true }));

const likers = (name: string) => () => ({ body: { Boolean: true, Data: { data: [{ _id: name, name }], total: 1 } } });
const gone = () => ({ body: { Boolean: true, Data: { data: Array.from({ length: 10 }, () => null), total: 11 } } });
const settle = () => act(() => jest.advanceTimersByTimeAsync(100));

const list = (id: string) => <LikesModal key={id} kind="post" id={id} count={1} modalTitle={id} modalHandler={() => {}} />;
const lists = (...shown: string[]) => (
  <Provider store={store}>
    <LanguageContextProvider settings={{}}>{shown.map(list)}</LanguageContextProvider>
  </Provider>
);

test('the likers of a post are those of another one no longer, whose list was left open', async () => {
  backEnd.reset({ 'GET /v2/likes/post/p1/1/10': likers('Anna'), 'GET /v2/likes/post/p2/1/10': likers('Bert') });
  render(lists('p1'));
  await settle();
  expect(screen.queryByText('Anna')).not.toBeNull();
  screen.rerender(lists('p2')); // as a push leads on: nobody has closed the first one
  await settle();
  expect(screen.queryByText('Bert')).not.toBeNull();
  expect(screen.queryByText('Anna')).toBeNull();
});

test('whoever likes an old post is listed, though the first ten have left', async () => {
  backEnd.reset({ 'GET /v2/likes/post/old/1/10': gone, 'GET /v2/likes/post/old/2/10': likers('Cem') });
  render(lists('old'));
  await settle();
  expect(screen.queryByText('Cem')).not.toBeNull();
});
