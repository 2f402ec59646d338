import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { usePagedList } from '@/state/lists/usePagedList';
import { LanguageContextProvider } from '@/texts/LanguageContext';
import { PagedList } from './PagedList';

interface Member {
  _id: string;
}
type Answer = { items: Member[]; total: number } | 'refused';

const settings = {};
const members = (...names: string[]) => names.map((_id) => ({ _id }));

/** A list of members whose pages arrive when the test says so. */
async function openList() {
  const asked: string[] = [];
  const waiting: ((answer: Answer) => void)[] = [];
  function Members({ search = '' }: { search?: string }) {
    const list = usePagedList<Member>({
      question: ['members', search],
      idOf: (member) => member._id,
      load: (page) => {
        asked.push(`${search}${page}`);
        return new Promise((resolve, reject) => waiting.push((answer) => (answer === 'refused' ? reject(answer) : resolve(answer))));
      },
    });
    return (
      <LanguageContextProvider settings={settings}>
        <PagedList list={list} renderItem={(member) => <Text testID="name">{member._id}</Text>} />
      </LanguageContextProvider>
    );
  }
  const settle = (event: () => void) =>
    act(async () => {
      event();
      await jest.advanceTimersByTimeAsync(20);
    });
  render(<Members />);
  await settle(() => {});
  return {
    settle,
    asked,
    names: () => screen.queryAllByTestId('name').map((name) => name.props.children),
    search: (text: string) => settle(() => screen.rerender(<Members search={text} />)),
    arrive: (index: number, answer: Answer) => settle(() => waiting[index]?.(answer)),
  };
}

test('a page that failed is asked for again by the member, not by itself', async () => {
  const list = await openList();
  await list.arrive(0, 'refused');
  expect(list.asked).toEqual(['1']);
  await list.settle(() => fireEvent.press(screen.getByText('Aktualisieren')));
  await list.arrive(1, { items: members('Anna'), total: 1 });
  expect(list.asked).toEqual(['1', '1']);
  expect(list.names()).toEqual(['Anna']);
});

test('only the last search is answered, from its first page', async () => {
  const list = await openList();
  await list.arrive(0, { items: members('Anna', 'Bert'), total: 9 });
  await list.search('b');
  await list.search('be');
  await list.arrive(list.asked.indexOf('be1'), { items: members('Bert'), total: 1 });
  await list.arrive(list.asked.indexOf('b1'), { items: members('Bert', 'Bodo'), total: 2 });
  expect(list.names()).toEqual(['Bert']);
});

test('an empty list says so', async () => {
  const list = await openList();
  await list.arrive(0, { items: [], total: 0 });
  expect(screen.getByText('Hier sind (noch) keine Inhalte')).toBeTruthy();
});

test('a row that can\'t be drawn ends alone, until its record has changed', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const Name = ({ names }: { names?: string[] }) => <Text>{names!.join(' ')}</Text>;
  const list = (bert: { _id: string; names?: string[] }) => (
    <LanguageContextProvider settings={settings}>
      <PagedList
        list={{ items: [{ _id: 'anna', names: ['Anna'] }, bert], loading: false, failed: false, hasMore: false, loadMore: () => undefined }}
        renderItem={({ names }) => <Name names={names} />}
      />
    </LanguageContextProvider>
  );
  render(list({ _id: 'bert' }));
  expect(screen.getByText('Anna')).toBeVisible();
  expect(screen.getByRole('alert')).toHaveTextContent(/^Unbekannter Fehler/);
  screen.rerender(list({ _id: 'bert', names: ['Bert'] }));
  expect(screen.getByText('Bert')).toBeVisible();
});
