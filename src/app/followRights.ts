import { AppState } from 'react-native';
import { getOwnerProfile } from '@/api/profile';
import { refreshFeed } from '@/state/news/news';
import { startMemberRequests } from '@/state/session/memberRequests';
import { store } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { getOwnerProfileSuccess } from '@/state/users/usersActions';

const ownRecord = () => selectUser(store.getState());

/** What was loaded for a guest lacks all that is for members. */
function loadAsMember() {
  store.dispatch(startMemberRequests());
  void store.dispatch(refreshFeed({ id: 'news', type: 'news' }));
}

/** The own record says what a member may do. What was saved while it was on its way is newer. */
async function readRights() {
  const known = ownRecord();
  if (!known) return;
  const { Data: user } = await getOwnerProfile();
  if (!user || ownRecord() !== known) return;
  store.dispatch(getOwnerProfileSuccess(user));
  if (known.isGuest && !user.isGuest) loadAsMember();
}

/** Phones keep an app for weeks: whoever comes back to it may have been confirmed meanwhile, or hold an office. */
AppState.addEventListener('change', (state) => {
  if (state === 'active') readRights().catch(() => {}); // the next time will do
});
