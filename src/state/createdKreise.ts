import * as api from '@/api/kreise';
import { addKreis, deleteKreise } from './kreise';
import { getKreiseToPost } from './news/news';
import type { AppThunk } from './store';
import { updateUserSuccess } from './users/usersActions';

/** The own record names the circles, and those that the member looks after. */
const keepInProfile =
  (id: string, isOwn: boolean): AppThunk =>
  (dispatch, getState) => {
    const { user } = getState().users;
    void dispatch(getKreiseToPost());
    if (!user) return;
    const kreise = user.kreise?.filter((each) => each !== id) ?? [];
    const kreiseAdmin = user.kreiseAdmin?.filter((each) => each.kreise !== id) ?? [];
    dispatch(updateUserSuccess(isOwn ? { ...user, kreise: [id, ...kreise], kreiseAdmin: [...kreiseAdmin, { kreise: id }] } : { ...user, kreise, kreiseAdmin }));
  };

/** Gives the new circle's id. It is there, also when it can't be loaded yet. */
export const createKreise =
  (entries: { name: string; description: string; members: string[] }): AppThunk<Promise<string>> =>
  async (dispatch) => {
    const { _id: id, ...stored } = await api.createKreise(entries);
    const { members, ...named } = entries;
    dispatch(addKreis({ ...named, sm_num: members.length, is_subscribed: true, privacyStatus: 'private', is_private: true, ...stored, id }));
    dispatch(keepInProfile(id, true));
    return id;
  };

export const removeKreis =
  (kreiseId: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(deleteKreise({ kreiseId })).unwrap();
    dispatch(keepInProfile(kreiseId, false));
  };
