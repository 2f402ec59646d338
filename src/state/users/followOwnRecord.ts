import type { UserProfile } from '@/api/UserProfile';
import { clearUserContacts } from '@/state/contacts';
import { getKreiseById, getUserKreise } from '@/state/kreise/kreise';
import { getKreiseToPost, refreshFeed } from '@/state/news/news';
import { startMemberRequests } from '@/state/session/memberRequests';
import type { AppThunk } from '@/state/store';

const placeIn = (kreiseId: string, { kreise, kreiseAdmin }: UserProfile) =>
  String([Boolean(kreise?.includes(kreiseId)), Boolean(kreiseAdmin?.some(({ kreise: id }) => id === kreiseId))]);

const areSame = (before: string[] = [], now: string[] = []) => String([...before].sort()) === String([...now].sort());

/** Loads again what depends on the changed parts of the own record: others may have confirmed the member, or let him into a circle. */
export const followOwnRecord = (before: UserProfile, now: UserProfile): AppThunk => (dispatch, getState) => {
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
};
