import { createReducer } from '@reduxjs/toolkit';
import type { RootState } from '@/state/store';
import * as actions from './chatActions';

export interface ChatState {
  chatUsers: actions.ChatUser[];
  getChatUsersIsLoading: boolean;
  dialog: actions.Dialog;
  getDialogIsLoading: boolean;
}

const initialState: ChatState = { chatUsers: [], getChatUsersIsLoading: false, dialog: { messages: {} }, getDialogIsLoading: false };

export const chat = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.getChatUsersRequest, (state, { open }) => {
      if (open) state.getChatUsersIsLoading = true;
    })
    .addCase(actions.getChatUsersSuccess, (state, { users }) => {
      state.chatUsers = users;
      state.getChatUsersIsLoading = false;
    })
    .addCase(actions.getChatUsersFailure, (state) => {
      state.getChatUsersIsLoading = false;
    })
    .addCase(actions.clearChatUsers, (state) => {
      state.chatUsers = [];
    })
    .addCase(actions.getDialogRequest, (state, { dialogId, mode }) => {
      if (mode === 'open') {
        // What the list knows of it is there until the database answers.
        const known = state.chatUsers.find(({ firebaseID }) => firebaseID === dialogId);
        if (state.dialog.key !== dialogId) state.dialog = { key: dialogId, messages: known?.messages ?? {} };
        state.getDialogIsLoading = Boolean(dialogId);
      } else if (state.dialog.key === dialogId) state.getDialogIsLoading = false;
    })
    .addCase(actions.getDialogSuccess, (state, { dialog }) => {
      if (state.dialog.key !== dialog.key) return;
      state.dialog = dialog;
      state.getDialogIsLoading = false;
    })
    .addCase(actions.getDialogFailure, (state) => {
      state.getDialogIsLoading = false;
    })
    .addCase(actions.clearDialog, (state) => {
      state.dialog = initialState.dialog;
    }),
);

export const selectChatUsers = ({ chat }: RootState) => chat.chatUsers;
export const selectChatUsersIsLoading = ({ chat }: RootState) => chat.getChatUsersIsLoading;
export const selectDialog = ({ chat }: RootState) => chat.dialog;
export const selectDialogIsLoading = ({ chat }: RootState) => chat.getDialogIsLoading;
