import { AppState } from 'react-native';
import { getOwnerProfile } from '@/api/profile';
import type { UserProfile } from '@/api/UserProfile';
import { config } from '@/platform/config';
import { clearUserContacts } from '@/state/contacts';
import { getKreiseById, getUserKreise } from '@/state/kreise/kreise';
import { getMentoringRequests } from '@/state/mentoring/mentoring';
import { getKreiseToPost, refreshFeed } from '@/state/news/news';
import { store } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { getOwnerProfileSuccess } from '@/state/users/usersActions';
import { keepLanguage } from '@/texts/storedLanguage';
import { startMemberRequests } from './memberRequests';

const { dispatch, getState } = store;

const placeIn = (kreiseId: string, { kreise, kreiseAdmin }: UserProfile) =>
  String([Boolean(kreise?.includes(kreiseId)), Boolean(kreiseAdmin?.some(({ kreise: id }) => id === kreiseId))]);

const areSame = (before: string[] = [], now: string[] = []) => String([...before].sort()) === String([...now].sort());

/** Loads again what depends on the changed parts of the record. */
export function renewRest(before: UserProfile, now: UserProfile) {
  const { ownerKreisePaging: { about: query = '' }, currentKreiseOpening: { id } } = getState().kreise;
  if (before.isGuest && !now.isGuest) {
    dispatch(startMemberRequests());
    void dispatch(refreshFeed({ id: 'news', type: 'news' }));
  } else if (!areSame(before.kreise, now.kreise)) {
    void dispatch(getUserKreise({ page: 1, query }));
    void dispatch(getKreiseToPost());
  }
  if (id && placeIn(id, before) !== placeIn(id, now)) void dispatch(getKreiseById({ id }));
  if (!areSame(before.contact_list, now.contact_list)) dispatch(clearUserContacts());
}

/** Others may have changed the own record. What was saved while it was loading is newer. */
async function look() {
  const known = selectUser(getState());
  if (!known) return;
  const { Data: user } = await getOwnerProfile();
  const isNews = JSON.stringify(user) !== JSON.stringify(known); // an equal record would have every card of the feed drawn again
  if (!user || !isNews || selectUser(getState()) !== known) return;
  dispatch(getOwnerProfileSuccess(user));
  keepLanguage(user);
  renewRest(known, user);
}

/**
 * For screens that show and save a part of the own record: `useFocusEffect(readOwnRecord)`. Another device may have changed it, and the
 * next save would undo that.
 */
export const readOwnRecord = () => void look().catch(() => {}); // the next time will do

const { VUD_MENTORING, WUK_MENTORING } = config;

/** Phones keep an app open for weeks. Meanwhile the member may have been confirmed, let into a circle, or asked to be a mentor. */
AppState.addEventListener('change', (state) => {
  if (state !== 'active') return;
  readOwnRecord();
  if (selectUser(getState()) && (VUD_MENTORING || WUK_MENTORING)) void dispatch(getMentoringRequests());
});
