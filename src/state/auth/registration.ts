import { createAsyncThunk, createReducer, isAsyncThunkAction, type Reducer } from '@reduxjs/toolkit';
import { checkEmail, signIn, signUpWithCode, signUpWithoutCode, type SignUpData } from '@/api/account';
import { navigationService } from '@/navigation/navigationService';
import { captureException } from '@/platform/device/crash';
import { saveCredentials } from '@/platform/storage/credentials';
import { sendOnce } from '@/state/drafts/sending';
import { showResponse } from '@/state/response';
import { startMemberRequests } from '@/state/session/memberRequests';
import { signInFirebase, signOutFirebase } from '@/state/session/realtimeSession';
import { openSession } from '@/state/session/session';
import type { AppDispatch, RootState } from '@/state/store';
import type { AuthState } from './auth';

interface Registration {
  data: SignUpData;
  /** Nobody had an account under this address before. */
  isNew: boolean;
  messageTexts: Record<'thankYou' | 'thankYouWithoutCode' | 'guestActivatedTitle' | 'guestActivatedMessage', string>;
}

/** The registration stands whatever becomes of the chat. */
const enterChat = ({ email, password }: SignUpData) => void signInFirebase(email, password).catch(signOutFirebase).catch(captureException);

/** What has become of a registration whose answer got lost. Whoever has a code is signed in by it. */
async function findRegistration({ email, password, invitationCode }: SignUpData) {
  if (!(await checkEmail(email)).user) return undefined;
  if (!invitationCode) return {};
  const { Token, Data: user } = await signIn(email, password);
  return { Token, Data: user?._id };
}

/** Rejects with the back end's text and shows nothing then: that is the form's task. */
export const registration = createAsyncThunk.withTypes<{ state: RootState; dispatch: AppDispatch }>()(
  'auth/signUp',
  async ({ data, isNew, messageTexts }: Registration, { dispatch, getState }) => {
    const { email, password, invitationCode, isGuest } = data;
    const isActive = isGuest && getState().common.activate_guests_automatically;
    const title = isActive ? messageTexts.guestActivatedTitle : '';

    const send = () => (invitationCode ? signUpWithCode(data) : signUpWithoutCode(data));
    const answer = await dispatch(sendOnce('registration', email, send, async () => (isNew ? findRegistration(data) : undefined)));
    enterChat(data);
    // Whoever has a code is signed in at once; everybody else waits for the association.
    if (invitationCode && answer?.Token && answer.Data) {
      dispatch(openSession({ token: answer.Token, userID: answer.Data }));
      dispatch(startMemberRequests());
      dispatch(showResponse({ message: messageTexts.thankYou, title }));
      return answer;
    }
    saveCredentials({ email, password }).catch(captureException);
    const withoutCode = isActive ? messageTexts.guestActivatedMessage : messageTexts.thankYouWithoutCode;
    const message = invitationCode ? messageTexts.thankYou : withoutCode;
    dispatch(showResponse({ message, title, onClick: () => navigationService.leaveFor('SignIn', { email }) }));
    return answer;
  },
);

export const signingUp: Reducer<AuthState> = createReducer<AuthState>({ authIsLoading: false }, (builder) =>
  builder.addMatcher(isAsyncThunkAction(registration), (_state, { meta }) => ({ authIsLoading: meta.requestStatus === 'pending' })),
);
