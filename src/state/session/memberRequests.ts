import { setS3Prefix } from '@/api/privateFiles';
import { captureException } from '@/platform/device/crash';
import { whenCalm } from '@/platform/device/whenCalm';
import { getChatUsersRequest } from '@/state/chat/chatActions';
import { getUserKreise } from '@/state/kreise/kreise';
import { getMentoringRequests } from '@/state/mentoring/mentoring';
import { getAllAds, getKreiseToPost, getPinnedPosts } from '@/state/news/news';
import { ownId } from '@/state/session/me';
import type { AppThunk } from '@/state/store';
import { getOwnerProfileRequest } from '@/state/users/usersActions';
import { getZorvelNamesRequest } from '@/state/zorvel';
import { requestPushPermission } from './pushRegistration';

export const memberRequests: AppThunk<unknown>[] = [
  (dispatch) => dispatch(getAllAds()),
  requestPushPermission,
  // A sign-in has loaded the own record already.
  (dispatch, getState) => getState().users.user ?? dispatch(getOwnerProfileRequest(ownId())),
  (dispatch) => dispatch(getUserKreise({ page: 1, query: '' })),
  (dispatch) => dispatch(getKreiseToPost()),
  setS3Prefix,
  (dispatch) => dispatch(getMentoringRequests()),
  (dispatch) => dispatch(getZorvelNamesRequest()),
  // The first page of the feed, which must not wait for the dialogs.
  (dispatch, getState) => {
    const posts = Promise.resolve(getState().news.news.feedId ?? dispatch(getPinnedPosts({ id: 'news', type: 'news', page: 1 })));
    void posts.then(() => whenCalm(() => dispatch(getChatUsersRequest(true)), 1500));
  },
];

/** For a sign-in, which doesn't wait for the requests. A launch does. */
export const startMemberRequests = (): AppThunk => (dispatch) => {
  const start = async (request: AppThunk<unknown>) => dispatch(request);
  for (const request of memberRequests) start(request).catch(captureException);
};
