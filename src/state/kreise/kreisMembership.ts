import * as api from '@/api/kreise';
import type { KreisRecord } from '@/api/kreise';
import { getKreiseToPost } from '@/state/news/news';
import type { AppThunk } from '@/state/store';
import { renewOwnRecord } from '@/state/users/renewOwnRecord';
import { updateUserSuccess } from '@/state/users/usersActions';
import { addKreis, deleteKreise, subscribeKreise } from './kreise';

/** The own record names the circles of the member, and those that he administers. */
const keepInProfile =
  (id: string, isMember?: boolean, isAdmin?: boolean): AppThunk =>
  (dispatch, getState) => {
    const { user } = getState().users;
    const kreise = user?.kreise?.filter((each) => each !== id) ?? [];
    const kreiseAdmin = user?.kreiseAdmin?.filter((each) => each.kreise !== id) ?? [];
    if (isMember) kreise.push(id);
    if (isAdmin) kreiseAdmin.push({ kreise: id });
    void dispatch(getKreiseToPost());
    if (user) dispatch(updateUserSuccess({ ...user, kreise, kreiseAdmin }));
  };

export const changeSubscription =
  (kreis: KreisRecord, is_subscribed: boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await dispatch(subscribeKreise({ kreis, is_subscribed })).unwrap();
    } catch (failure) {
      dispatch(renewOwnRecord()); // without an answer it may be done
      throw failure;
    }
    dispatch(keepInProfile(kreis.id, is_subscribed));
  };

/** Returns the new circle's id, even if the circle can't be loaded yet. */
export const createKreise =
  (entries: { name: string; description: string; members: string[] }): AppThunk<Promise<string>> =>
  async (dispatch) => {
    const { _id: id, ...stored } = await api.createKreise(entries);
    const { members, ...named } = entries;
    dispatch(addKreis({ ...named, sm_num: members.length, is_subscribed: true, privacyStatus: 'private', is_private: true, ...stored, id }));
    dispatch(keepInProfile(id, true, true));
    return id;
  };

export const removeKreis =
  (kreiseId: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(deleteKreise({ kreiseId })).unwrap();
    dispatch(keepInProfile(kreiseId));
  };
