import { setS3Prefix } from '@/api/privateFiles';
import { captureException } from '@/platform/device/crash';
import { whenCalm } from '@/platform/device/whenCalm';
import { storage } from '@/platform/storage/storage';
import { getChatUsersRequest } from '@/state/chat/chatActions';
import { getUserKreise } from '@/state/kreise';
import { getMentoringRequests } from '@/state/mentoring/mentoring';
import { getAllAds, getKreiseToPost, getPinnedPosts } from '@/state/news/news';
import type { AppThunk } from '@/state/store';
import { getOwnerProfileRequest } from '@/state/users/usersActions';
import { getZorvelNamesRequest } from '@/state/zorvel';
import { requestPushPermission } from './pushRegistration';

/** What the session of a member loads first. A capability adds its line. */
export const memberRequests: AppThunk<unknown>[] = [
  (dispatch) => dispatch(getAllAds()),
  requestPushPermission,
  // A sign-in brings the own record along.
  (dispatch, getState) => getState().users.user ?? dispatch(getOwnerProfileRequest(storage.getString('userID') ?? '')),
  (dispatch) => dispatch(getUserKreise({ page: 1 })),
  (dispatch) => dispatch(getKreiseToPost()),
  setS3Prefix,
  (dispatch) => dispatch(getMentoringRequests()),
  (dispatch) => dispatch(getZorvelNamesRequest()),
  // The beginning of the feed, which asks for the rest itself. The dialogs must not hold it up.
  (dispatch, getState) => {
    const posts = Promise.resolve(getState().news.news.feedId ?? dispatch(getPinnedPosts({ id: 'news', type: 'news', page: 1 })));
    void posts.then(() => whenCalm(() => dispatch(getChatUsersRequest(true)), 1500));
  },
];

/** After a sign-in nobody waits for them. A launch does. */
export const startMemberRequests = (): AppThunk => (dispatch) => {
  const start = async (request: AppThunk<unknown>) => dispatch(request);
  for (const request of memberRequests) start(request).catch(captureException);
};
