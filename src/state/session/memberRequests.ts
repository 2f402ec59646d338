import { setS3Prefix } from '@/api/privateFiles';
import { captureException } from '@/platform/crash';
import { getKreiseToPost } from '@/state/news/news';
import type { AppDispatch, AppThunk } from '@/state/store';
import { getZorvelNamesRequest } from '@/state/zorvel';
import { notificationsSubscribe } from './pushRegistration';

/** Whoever has just signed in, or registered with a code, needs these. They run side by side, and nobody waits for them. */
const requests: ((dispatch: AppDispatch) => unknown)[] = [
  notificationsSubscribe,
  (dispatch) => dispatch(getZorvelNamesRequest()),
  (dispatch) => dispatch(getKreiseToPost()),
  () => setS3Prefix().catch(captureException),
];

export const startMemberRequests = (): AppThunk => (dispatch) => requests.forEach((start) => start(dispatch));
