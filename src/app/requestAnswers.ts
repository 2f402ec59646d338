import { getOwnerProfile } from '@/api/profile';
import { onRequestEvents } from '@/api/requestEvents';
import { storage } from '@/platform/storage/storage';
import { deletion } from '@/state/auth/auth';
import { signOutRequest } from '@/state/auth/authActions';
import { selectDraft } from '@/state/drafts/writing';
import { showResponse } from '@/state/response';
import { serverActions } from '@/state/server';
import { store } from '@/state/store';

let probe: Promise<unknown> | undefined;
let lastTimeOut = 0;

onRequestEvents({
  timedOut: (message) => {
    // An empty list asks again by itself, and says in its place why it is empty.
    if (Date.now() - lastTimeOut > 300_000) store.dispatch(showResponse({ message }));
    lastTimeOut = Date.now();
  },
  serverDown: () => {
    store.dispatch(serverActions.setIsAlive(false));
    // Signed out, there is no such screen, and this would take the place of the message that says why the sign-in failed.
    if (storage.getString('token')) store.dispatch(showResponse({ message: 'no connection', immediately: true }, 'ServerIsDown'));
  },
  sessionExpired: async (message) => {
    const { dispatch, getState } = store;
    const mayBeDeleted = selectDraft(getState(), deletion).sentAt !== undefined;
    if (mayBeDeleted && (await dispatch((await import('@/state/auth/deleteAccount')).leaveIfDeleted()))) return;
    if (!storage.getString('token')) return;
    dispatch(signOutRequest('expired'));
    dispatch(showResponse({ message }));
  },
  // Whoever may no longer read the own record is told so and led out.
  sessionDoubted: () => {
    if (storage.getString('token')) probe ??= getOwnerProfile().catch(() => {}).finally(() => (probe = undefined));
  },
});
