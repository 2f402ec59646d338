import { createReducer } from '@reduxjs/toolkit';
import { reasonOf } from '@/state/reasonOf';
import type { RootState } from '@/state/store';
import * as actions from './chatActions';
import { lastMessageOf } from './lastMessageOf';

interface Failure {
  /** Why, in the back end's words. */
  reason?: string;
}

export interface ChatState {
  chatUsers: actions.ChatUser[];
  /** How many messages there were with partners who have no profile, by their ids. */
  departed: Record<string, number>;
  getChatUsersIsLoading: boolean;
  /** The list has been read since the sign-in. */
  isListed?: boolean;
  getChatUsersFailed?: Failure;
  dialog: actions.Dialog;
  getDialogIsLoading: boolean;
  getDialogFailed?: Failure;
  /** Of all dialogs, in the order of sending. */
  unsent: actions.UnsentMessage[];
}

const initialState: ChatState = { chatUsers: [], departed: {}, getChatUsersIsLoading: false, dialog: { messages: {} }, getDialogIsLoading: false, unsent: [] };

/** What the list knows of a dialog is there until the database answers. */
const listedMessages = ({ chatUsers }: ChatState, partnerId: string) => chatUsers.find(({ firebaseID }) => firebaseID === partnerId)?.messages;

const takeOut = (state: ChatState, key: string) => {
  state.unsent = state.unsent.filter((unsent) => unsent.key !== key);
};

/** The list is loaded seldom: it goes along with what the open dialog tells. */
const tellList = ({ chatUsers }: ChatState, { key, messages }: actions.Dialog) => {
  const user = chatUsers.find(({ firebaseID }) => firebaseID === key);
  const lastMessage = lastMessageOf(messages);
  if (user && lastMessage) Object.assign(user, { messages, lastMessage });
};

export const chat = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.getChatUsersRequest, (state, { open }) => {
      if (open) state.getChatUsersIsLoading = true;
    })
    .addCase(actions.getChatUsersSuccess, (state, { users, departed }) => {
      state.chatUsers = users;
      state.departed = departed;
      state.isListed = true;
      state.getChatUsersIsLoading = false;
      state.getChatUsersFailed = undefined;
    })
    .addCase(actions.getChatUsersFailure, (state, { error }) => {
      state.getChatUsersIsLoading = false;
      state.getChatUsersFailed = { reason: reasonOf(error) };
    })
    .addCase(actions.clearChatUsers, (state) => {
      state.chatUsers = [];
    })
    .addCase(actions.getDialogRequest, (state, { dialogId, mode }) => {
      if (mode === 'close') return;
      if (state.dialog.key !== dialogId) {
        const listed = listedMessages(state, dialogId);
        state.dialog = { key: dialogId, messages: listed ?? {}, isKnown: Boolean(listed) };
      }
      state.getDialogIsLoading = true;
      state.getDialogFailed = undefined;
    })
    .addCase(actions.getDialogSuccess, (state, { dialog }) => {
      if (state.dialog.key !== dialog.key) return;
      state.dialog = { ...dialog, isKnown: true };
      state.getDialogIsLoading = false;
      state.getDialogFailed = undefined;
      tellList(state, dialog);
    })
    .addCase(actions.getDialogFailure, (state, { error }) => {
      state.getDialogIsLoading = false;
      state.getDialogFailed = { reason: reasonOf(error) };
    })
    .addCase(actions.clearDialog, (state) => {
      state.dialog = initialState.dialog;
      state.getDialogIsLoading = false;
      state.getDialogFailed = undefined; // the next one begins without it
    })
    .addCase(actions.messageWaits, (state, { unsent }) => {
      state.unsent.push(unsent);
    })
    .addCase(actions.sendMessageSuccess, (state, { sent: { key, receiverId, message } }) => {
      takeOut(state, key);
      // The dialog may still be loading.
      if (state.dialog.key === receiverId) state.dialog.messages[key] ??= { ...message, type: 'send', read: -1 };
    })
    .addCase(actions.messageWaitsNoMore, (state, { key }) => takeOut(state, key)),
);

export const selectChatUsers = ({ chat }: RootState) => chat.chatUsers;
export const selectChatUsersIsLoading = ({ chat }: RootState) => chat.getChatUsersIsLoading;
export const selectDialog = ({ chat }: RootState) => chat.dialog;
const none: actions.ChatMessages = {};
/** Also in the moment before the dialog is opened. */
export const selectMessagesWith = ({ chat }: RootState, partnerId: string) =>
  chat.dialog.key === partnerId ? chat.dialog.messages : listedMessages(chat, partnerId) ?? none;
export const selectDialogIsLoading = ({ chat }: RootState) => chat.getDialogIsLoading;
