import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { UserProfile } from '@/api/UserProfile';
import { deleteContacts } from '@/state/contacts';
import { same } from '@/state/records/over';
import { nothingOpen, openRecordOf, type Opening } from '@/state/records/openRecord';
import { reasonOf } from '@/state/reasonOf';
import type { RootState } from '@/state/store';
import { declineRequestSuccess, handleRequestSuccess, sendRequestSuccess } from '@/state/requests/requestsActions';
import * as actions from './usersActions';

export interface UsersState {
  /** One flag for all requests about the own record: the first answer clears it. */
  userIsLoading: boolean;
  user: UserProfile | null;
  /** Set when the own record couldn't be loaded. */
  userFailed?: { reason?: string };
  currentUser: UserProfile | null;
  currentUserOpening: Opening;
  userPasswordIsLoading: boolean;
}

const initialState: UsersState = {
  userIsLoading: false, user: null, currentUser: null, currentUserOpening: nothingOpen, userPasswordIsLoading: false,
};

export const shownMember = openRecordOf({ record: 'currentUser', opening: 'currentUserOpening' });

export const users = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.editOwnerAvatarSuccess, (state, { photo }) => {
      state.user = { _id: '', ...state.user, photo };
    })
    .addCase(actions.updateUserNotificationsSuccess, (state, { mailingNotifyOptions }) => {
      if (state.user) state.user.mailingNotifyOptions = mailingNotifyOptions;
    })
    .addCase(sendRequestSuccess, ({ user }, { requestId }) => {
      if (user) user.sent_contact_request = [...(user.sent_contact_request ?? []), { id: requestId }];
    })
    .addCase(declineRequestSuccess, ({ user }, { requestId }) => {
      if (user) user.sent_contact_request = user.sent_contact_request?.filter(({ id }) => id !== requestId);
    })
    .addCase(handleRequestSuccess, ({ user }, { requestType, requestId }) => {
      if (user && requestType === 'add') user.contact_list = [...(user.contact_list ?? []), requestId];
    })
    .addCase(deleteContacts.fulfilled, ({ user }, { payload }) => {
      if (user) user.contact_list = user.contact_list?.filter((id) => id !== payload);
    })
    .addCase(actions.getOwnerProfileRequest, (state, { quiet }) => {
      if (!quiet || !state.user) state.userIsLoading = true;
    })
    .addCase(actions.getOwnerProfileFailure, (state, { error }) => {
      state.userFailed = { reason: reasonOf(error) };
    })
    .addCase(actions.clearUserSuccess, () => initialState)
    .addCase(actions.clearCurrentUser, (state) => shownMember.close(state))
    .addCase(actions.getUserProfileRequest, (state, { id, known }) => shownMember.ask(state, id, known))
    .addCase(actions.getUserProfileSuccess, (state, { user, id }) => shownMember.take(state, id, user))
    .addCase(actions.getUserProfileFailure, (state, { error, id }) => shownMember.fail(state, id, error))
    .addMatcher(isAnyOf(actions.getOwnerProfileSuccess, actions.updateUserSuccess), (state, { user }) => {
      if (!same(state.user, user)) state.user = user; // an equal record would have every card of the feed drawn again
    })
    .addMatcher(
      isAnyOf(actions.editOwnerAvatarRequest, actions.updateUserRequest, actions.updateBasicDataRequest, actions.updateUserNotificationsRequest),
      (state) => {
        state.userIsLoading = true;
      },
    )
    .addMatcher(
      isAnyOf(
        isAnyOf(actions.getOwnerProfileSuccess, actions.editOwnerAvatarSuccess, actions.updateUserSuccess, actions.updateUserNotificationsSuccess),
        isAnyOf(actions.getOwnerProfileFailure, actions.editOwnerAvatarFailure, actions.updateUserFailure, actions.updateUserNotificationsFailure),
        actions.clearUserRequest,
      ),
      (state) => {
        state.userIsLoading = false;
      },
    )
    .addMatcher(actions.updateUserPasswordRequest.match, (state) => {
      state.userPasswordIsLoading = true;
    })
    .addMatcher(isAnyOf(actions.updateUserPasswordSuccess, actions.updateUserPasswordFailure), (state) => {
      state.userPasswordIsLoading = false;
    }),
);

export const selectUser = (state: RootState) => state.users.user;
export const selectCurrentUser = (state: RootState) => state.users.currentUser;
export const selectUserIsLoading = (state: RootState) => state.users.userIsLoading;
/** False until the own record is loaded. */
export const selectIsGuest = (state: RootState) => state.users.user?.isGuest === true;
