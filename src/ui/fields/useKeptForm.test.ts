import { act, renderHook } from '@testing-library/react-native';
import { leftBehind, noAnswer } from '@/api/noAnswer';
import { draftsGivenUp } from '@/state/session/session';
import { store } from '@/state/store';
import { useKeptForm } from './useKeptForm';

interface Profile {
  name: string;
  town: string;
  interests: string[];
  password: string;
}

const anna: Profile = { name: 'Anna', town: 'Berlin', interests: ['Chor'], password: '' };

/** A form on the screen, and what a member does to it. */
async function open(record = anna, onSubmit: () => Promise<unknown> = async () => {}, longest?: number) {
  const { result, rerender, unmount } = renderHook(
    (shown: { about: string; record: Profile }) =>
      useKeptForm(shown.about, { initialValues: shown.record, enableReinitialize: true, onSubmit, longest }),
    { initialProps: { about: 'profile/anna', record } },
  );
  await act(async () => {});
  return {
    values: () => result.current.values,
    type: (typed: Partial<Profile>) => act(async () => void result.current.setValues((values) => ({ ...values, ...typed }))),
    show: (about: string, changed: Profile) => act(async () => rerender({ about, record: changed })),
    submit: () => result.current.submitForm(),
    send: () => act(async () => void (await result.current.submitForm().catch(() => {}))),
    giveUp: () => act(async () => result.current.resetForm()),
    leave: () => act(async () => unmount()),
  };
}

beforeEach(() => void store.dispatch(draftsGivenUp()));

test('what was typed is there again, above whatever else has changed, but for the password', async () => {
  const before = await open();
  await before.type({ name: 'Annabel', password: 'geheim' });
  await before.leave();
  const form = await open({ ...anna, town: 'Potsdam' });
  expect(form.values()).toEqual({ ...anna, name: 'Annabel', town: 'Potsdam' });
  await form.show('profile/anna', { ...anna, town: 'Köln' });
  expect(form.values()).toMatchObject({ name: 'Annabel', town: 'Köln' });
});

test('where others may come to a form, it waits only so long for the next letter', async () => {
  const openAtStand = () => open(anna, undefined, 60_000);
  const pass = (milliseconds: number) => act(async () => void (await jest.advanceTimersByTimeAsync(milliseconds)));
  const form = await openAtStand();
  for (const name of ['Anna M', 'Anna Ma']) {
    await form.type({ name });
    await pass(50_000);
  }
  expect(form.values().name).toBe('Anna Ma');
  await form.leave();
  expect((await openAtStand()).values().name).toBe('Anna Ma');
  await pass(60_000);
  expect((await openAtStand()).values()).toEqual(anna);

  const left = await openAtStand();
  await left.type({ name: 'Annabel' });
  await left.leave();
  await pass(60_001);
  expect((await openAtStand()).values()).toEqual(anna);
});

test('each form has its own', async () => {
  const form = await open();
  await form.type({ name: 'Annabel' });
  await form.show('profile/bert', anna);
  expect(form.values()).toEqual(anna);
  await form.show('profile/anna', anna);
  expect(form.values().name).toBe('Annabel');
});

test('after a save the form shows the record as it was stored', async () => {
  const form: Form = await open(anna, () => form.show('profile/anna', { ...anna, name: 'Annabel' }));
  await form.type({ name: ' Annabel ' });
  await form.send();
  expect(form.values().name).toBe('Annabel');
});

type Form = Awaited<ReturnType<typeof open>>;

const yes = async () => {};

test.each<[string, (form: Form) => unknown, (form: Form) => Promise<unknown>, string]>([
  ['saved', (form) => form.send(), yes, 'Anna'],
  ['refused', (form) => form.send(), () => Promise.reject({ message: 'Nein' }), 'Annabel'],
  ['given up', (form) => form.giveUp(), yes, 'Anna'],
  ['left by a member who signed out', () => store.dispatch(draftsGivenUp()), yes, 'Anna'],
])('a form that was %s', async (_end, end, answer, name) => {
  const form: Form = await open(anna, () => answer(form));
  await form.type({ name: 'Annabel' });
  await end(form);
  await form.leave();
  expect((await open()).values().name).toBe(name);
});

const sent = { name: 'Annabel', interests: ['Theater'] };
const other = { name: 'Annabelle', interests: ['Tanz'] };
const back = { name: 'Anna', interests: ['Chor'] };
test.each([
  ['what is typed after a save whose answer got lost is no change of somebody else\'s', noAnswer('Offline'), other, other],
  ['nor is what is taken back after it', noAnswer('Offline'), back, back],
  ['what is taken back after a save that was given up before it went out follows the record', leftBehind(), back, sent],
])('%s', async (_name, failure, typed, shown) => {
  const form = await open(anna, () => Promise.reject(failure));
  await form.type(sent);
  await form.send();
  await form.type(typed);
  await form.show('profile/anna', { ...anna, ...sent });
  expect(form.values()).toMatchObject(shown);
});

test.each(['Annabelle', 'Anna'])('what is typed during a save is there after it: %s', async (name) => {
  let [ask, answer] = [() => {}, () => {}];
  const isAsked = new Promise<void>((resolve) => (ask = resolve));
  const isAnswered = new Promise<void>((resolve) => (answer = resolve));
  const form = await open(anna, () => {
    ask();
    return isAnswered;
  });
  await form.type({ name: 'Annabel' });
  let isSaved = isAnswered;
  await act(async () => {
    isSaved = form.submit();
    await isAsked;
  });
  await form.type({ name });
  const stored = { ...anna, name: 'Annabel' };
  await form.show('profile/anna', stored);
  await act(async () => {
    answer();
    await isSaved;
  });
  await form.leave();
  expect((await open(stored)).values().name).toBe(name);
});
