import { checkEmail, deleteOwnerProfile } from '@/api/account';
import { captureException } from '@/platform/device/crash';
import { forgetCredentials } from '@/platform/storage/credentials';
import { forgetOwnUnsent } from '@/state/chat/unsent';
import { sendOnce } from '@/state/drafts/sending';
import { selectDraft } from '@/state/drafts/writing';
import { showResponse } from '@/state/response';
import type { AppThunk } from '@/state/store';
import { accountDeleted } from '@/texts/sentences/accountDeleted';
import { currentDictionary } from '@/texts/textCatalogue';
import { deletion } from './auth';
import { signOutRequest } from './authActions';

const isGone = async (email: string) => !(await checkEmail(email)).user;

const leave = (): AppThunk<Promise<void>> => async (dispatch) => {
  await forgetCredentials().catch(captureException);
  forgetOwnUnsent();
  dispatch(signOutRequest());
};

/** Rejects with the back end's reason; the member is then still signed in. */
export const deleteAccount =
  (feedback: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { email = '' } = getState().users.user ?? {};
    await dispatch(sendOnce<unknown>(deletion, email, () => deleteOwnerProfile(feedback), async () => (await isGone(email)) || undefined));
    await dispatch(leave());
  };

/** For a session that has ended: perhaps the account was deleted, and only the answer got lost. Returns whether it was so. */
export const leaveIfDeleted = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const { along: email } = selectDraft(getState(), deletion);
  if (!email || !(await isGone(String(email)).catch(() => false))) return false;
  await dispatch(leave());
  dispatch(showResponse({ message: accountDeleted[currentDictionary().key] }));
  return true;
};
