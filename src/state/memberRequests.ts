import { setS3Prefix } from '@/api/privateFiles';
import { captureException } from '@/platform/crash';
import { getKreiseToPost } from './news';
import { notificationsSubscribe } from './pushRegistration';
import type { AppDispatch, AppThunk } from './store';
import { getZorvelNamesRequest } from './zorvel';

/** Whoever has just signed in, or registered with a code, needs these. They run side by side, and nobody waits for them. */
const requests: ((dispatch: AppDispatch) => unknown)[] = [
  notificationsSubscribe,
  (dispatch) => dispatch(getZorvelNamesRequest()),
  (dispatch) => dispatch(getKreiseToPost()),
  () => setS3Prefix().catch(captureException),
];

export const startMemberRequests = (): AppThunk => (dispatch) => requests.forEach((start) => start(dispatch));
