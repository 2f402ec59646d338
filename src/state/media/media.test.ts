import { AppState, type AppStateStatus } from 'react-native';
import type { AttachmentRecord } from '@/api/AttachmentRecord';
import { leftBehind, noAnswer } from '@/api/noAnswer';
import { uploadImage as send, type UploadResult } from '@/api/uploads';
import { storage } from '@/platform/storage/storage';
import { hideResponse } from '@/state/response';
import { draftsGivenUp } from '@/state/session/session';
import { store } from '@/state/store';
import { isUploading, mediaActions, selectMediaState, trimMedia } from './media';
import { uploadImage, uploadsEnded } from './uploads';

jest.mock('@/api/uploads');

interface Request {
  answer: (result: UploadResult) => void;
  refuse: (reason: object) => void;
  signal?: AbortSignal;
}
const requests: Record<string, Request> = {};
jest.mocked(send).mockImplementation(({ name }, { signal } = {}) =>
  new Promise((answer, refuse) => {
    requests[name] = { answer, refuse, signal };
    signal?.addEventListener('abort', () => refuse(new Error('ended')));
  }),
);

const owner = 'comments/1';
const held = (of = owner) => selectMediaState(store.getState(), of);
const addresses = () => held().images.map(({ renderUrl, url }) => url ?? renderUrl);
const remove = (id: number) => store.dispatch(mediaActions.deleteAttachment({ owner, type: 'images', id }));
const settled = () => jest.advanceTimersByTimeAsync(0);

async function pick(names: string, given: { owner?: string; replaces?: boolean } = {}) {
  for (const name of names) void store.dispatch(uploadImage({ owner, file: { uri: name, name, type: 'image/jpeg' }, renderUrl: name, ...given }));
  await settled();
}
async function answer(names: string) {
  for (const name of names) requests[name]?.answer({ url: `stored/${name}` });
  await settled();
}

beforeEach(() => {
  store.dispatch(draftsGivenUp());
  store.dispatch(hideResponse());
});

test('each answer goes to its own file, whatever has been deleted and moved meanwhile', async () => {
  await pick('abcd');
  expect(addresses()).toEqual(['a', 'b', 'c', 'd']);
  const [a, b, c, d] = held().images;
  remove(1);
  await settled();
  expect(requests.b?.signal?.aborted).toBe(true);
  await answer('d');
  await pick('e');
  // The drag began before the deletion, the answer and the last pick.
  store.dispatch(mediaActions.setAttachments({ owner, type: 'images', order: [d, b, a, c] as AttachmentRecord[] }));
  await answer('cb');
  expect(addresses()).toEqual(['stored/d', 'a', 'stored/c', 'e']);
  expect(isUploading(held())).toBe(true);
  await answer('ae');
  expect(addresses()).toEqual(['stored/d', 'stored/a', 'stored/c', 'stored/e']);
  expect(isUploading(held())).toBe(false);

  // The next drag begins before a save is answered, which gives the photos other keys.
  const order = held().images.toReversed();
  store.dispatch(mediaActions.setEditingAttachments({ owner, images: held().images.map(({ url }) => ({ url, key: `key of ${url}` })) }));
  store.dispatch(mediaActions.setAttachments({ owner, type: 'images', order }));
  expect(addresses()).toEqual(['stored/e', 'stored/c', 'stored/a', 'stored/d']);
});

test('a refused file is gone, with the reason, and the others stay', async () => {
  await pick('ab');
  requests.a?.refuse({ message: 'Zu groß.' });
  await settled();
  expect(addresses()).toEqual(['b']);
  expect(store.getState().response.response?.message).toBe('Zu groß.');
});

test('a file that was cut off while the phone lay in a pocket goes up anew when its member is back, and only then', async () => {
  const listeners = new Set<(state: AppStateStatus) => void>();
  const turn = async (state: AppStateStatus) => {
    AppState.currentState = state;
    listeners.forEach((listener) => listener(state));
    await settled();
  };
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.add(listener as (state: AppStateStatus) => void);
    return { remove: () => listeners.delete(listener as (state: AppStateStatus) => void) } as unknown as ReturnType<typeof AppState.addEventListener>;
  });
  await pick('a');
  await turn('background');
  const cutOff = requests.a;
  cutOff?.refuse(noAnswer());
  await settled();
  expect(requests.a).toBe(cutOff);
  await turn('active');
  await answer('a');
  expect(addresses()).toEqual(['stored/a']);

  await pick('b');
  requests.b?.refuse(noAnswer('Keine Verbindung'));
  await settled();
  expect(addresses()).toEqual(['stored/a']);
  expect(store.getState().response.response?.message).toBe('Keine Verbindung');
});

test('a save waits for its files, and goes without a refused one only when asked again', async () => {
  await pick('ab');
  const refusal = expect(uploadsEnded(owner)).rejects.toEqual({ message: 'Zu groß.' });
  requests.a?.refuse({ message: 'Zu groß.' });
  await answer('b');
  await refusal;
  await uploadsEnded(owner);
});

test('what one screen has picked is not touched by another, and goes when its member signs out, with the save that waits for it', async () => {
  await pick('a');
  await pick('b', { owner: 'chat' });
  store.dispatch(mediaActions.deleteAllAttachments('chat'));
  store.dispatch(mediaActions.setEditingAttachments({ owner: 'chat', images: [{ url: 'old' }] }));
  expect(addresses()).toEqual(['a']);

  storage.set('userID', 'anna');
  const save = expect(uploadsEnded(owner)).rejects.toEqual(leftBehind());
  storage.delete('userID');
  store.dispatch(draftsGivenUp());
  expect(requests.a?.signal?.aborted).toBe(true);
  requests.a?.refuse({});
  await settled();
  await save;
  expect(held()).toEqual(held('nobody'));
  expect(store.getState().response.showResponse).toBe(false);
});

test('a field for one picture keeps the old one until the new one is stored', async () => {
  store.dispatch(mediaActions.setEditingAttachments({ owner, images: [{ url: 'old' }] }));
  await pick('a', { replaces: true });
  requests.a?.refuse({});
  await settled();
  expect(addresses()).toEqual(['old']);
  await pick('b', { replaces: true });
  await pick('c', { replaces: true });
  await answer('b');
  expect(addresses()).toEqual(['stored/b', 'c']);
  await answer('c');
  expect(addresses()).toEqual(['stored/c']);
});

test('an edited item keeps its files as they were stored, and a draft that comes back goes on uploading', async () => {
  const stored = { url: 'tower.webp', fileName: 'Turm', size: 12 };
  await pick('a');
  const images = [stored, { fileName: 'never arrived' }, ...held().images];
  store.dispatch(mediaActions.setEditingAttachments({ owner, images, videos: null }));
  expect(trimMedia(held())).toEqual({ images: [expect.objectContaining(stored)], videos: [], documents: [] });
  await answer('a');
  const { images: sent } = trimMedia(held());
  expect(sent.map(({ url }) => url)).toEqual(['tower.webp', 'stored/a']);
  expect(Object.keys({ ...sent[0], ...sent[1] })).not.toContain('renderUrl');
});
