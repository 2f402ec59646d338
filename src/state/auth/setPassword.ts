import { signIn } from '@/api/account';
import { isUnanswered } from '@/api/noAnswer';
import type { ResponseEnvelope } from '@/api/ResponseEnvelope';
import { captureException } from '@/platform/device/crash';
import { forgetCredentials, saveCredentials, type Credentials } from '@/platform/storage/credentials';
import { sendOnce } from '@/state/drafts/sending';
import type { AppThunk } from '@/state/store';
import { currentDictionary } from '@/texts/textCatalogue';

async function findPassword(email: string, password: string): Promise<ResponseEnvelope | undefined> {
  try {
    await signIn(email, password);
  } catch (failure) {
    if (isUnanswered(failure)) throw failure;
    return undefined;
  }
  return { Status: currentDictionary().responseHandler.profileUpdated };
}

/**
 * A new password may be stored though its answer got lost. A second try would be refused then: the old one is wrong, the mailed link
 * used up. So it begins with a look whether the new one lets in. `owner` names what sets it.
 */
export const setPassword =
  (owner: string, { email, password }: Credentials, send: () => Promise<ResponseEnvelope>): AppThunk<Promise<ResponseEnvelope>> =>
  async (dispatch) => {
    try {
      const answer = await dispatch(sendOnce(owner, 'new', send, () => findPassword(email, password)));
      saveCredentials({ email, password }).catch(captureException);
      return answer;
    } catch (failure) {
      if (isUnanswered(failure)) forgetCredentials().catch(captureException); // the saved one may be wrong by now
      throw failure;
    }
  };
