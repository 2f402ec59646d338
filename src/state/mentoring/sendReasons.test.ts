import { backEnd } from '../../../tests/backEnd';
import type { MentoringMember } from '@/api/mentoring';
import { storage } from '@/platform/storage/storage';
import { keptDrafts } from '@/state/drafts/keptDrafts';
import { waitingText } from '@/state/drafts/sending';
import { store } from '@/state/store';
import { updateUserSuccess } from '@/state/users/usersActions';
import { selectDraft, write } from '@/state/drafts/writing';
import { sendReasons } from './sendReasons';

const mockDatabase = { written: [] as string[], refuses: false };
jest.mock('@/platform/network/realtime', () => ({
  signedInToRealtime: async () => 'bert-chat',
  realtimeAnswers: async () => {},
  readRealtime: async () => null,
  writeRealtime: async (_base: string, changes: object) => {
    if (mockDatabase.refuses) throw new Error('permission_denied');
    mockDatabase.written.push(...Object.keys(changes).map((path) => path.split('/').slice(0, 2).join(' to ')));
  },
}));

const { dispatch, getState } = store;
const send = (mentee: MentoringMember, text: string) =>
  Promise.all([dispatch(sendReasons(mentee, text, { images: [], videos: [], documents: [] })), jest.advanceTimersByTimeAsync(0)]);

beforeEach(() => {
  Object.assign(mockDatabase, { written: [], refuses: false });
  backEnd.reset({ 'GET /v2/userprofile/cem': () => ({ body: { Boolean: true, Data: { _id: 'cem', firebaseID: 'cem-chat' } } }) });
  storage.set('firebaseID', 'bert-chat');
  dispatch(updateUserSuccess({ _id: 'bert', name: 'Bert' }));
});

test.each([
  ['whose chat is known', { _id: 'cem', firebaseID: 'cem-chat' }, ['bert-chat to cem-chat', 'cem-chat to bert-chat']],
  ['whose chat has to be looked up', { _id: 'cem' }, ['bert-chat to cem-chat', 'cem-chat to bert-chat']],
])('reasons reach a mentee %s', async (_case, mentee, written) => {
  await send(mentee, 'Im Sommer gern!');
  expect(mockDatabase.written).toEqual(written);
  expect(getState().response.showResponse).toBe(false);
});

test('a mentee who is declined without reasons gets no empty message', async () => {
  await send({ _id: 'cem' }, '\n');
  expect(mockDatabase.written).toEqual([]);
});

test('what was begun in the chat is kept for the next launch when the reasons go out there', async () => {
  storage.set('userID', 'bert');
  dispatch(write({ owner: 'chat/cem', text: 'Übrigens' }));
  await send({ _id: 'cem', firebaseID: 'cem-chat' }, 'Im Sommer gern!');
  expect(mockDatabase.written).toHaveLength(2);
  expect(keptDrafts().writing['chat/cem']?.text).toBe('Übrigens');
});

test.each([
  ['that are refused', 'cem-chat'],
  ['for a mentee who has no chat', undefined],
])("reasons %s wait in the chat's bar, beside what was begun there, and the mentor hears of it", async (_case, firebaseID) => {
  backEnd.answers['GET /v2/userprofile/cem'] = () => ({ body: { Boolean: true, Data: { _id: 'cem', firebaseID } } });
  mockDatabase.refuses = true;
  dispatch(write({ owner: 'chat/cem', text: 'Übrigens' }));
  await send({ _id: 'cem' }, 'Im Sommer gern!');
  expect([selectDraft(getState(), 'chat/cem').text, waitingText(getState(), 'chat/cem')]).toEqual(['Übrigens', 'Im Sommer gern!']);
  expect(getState().response.showResponse).toBe(true);
});
