import { createAsyncThunk, createSlice } from '@reduxjs/toolkit';
import * as api from '@/api/contacts';
import type { UserProfile } from '@/api/UserProfile';
import { pagesOf } from './lists/pagedList';
import type { AppThunk } from './store';
import { renewOwnRecord } from './users/renewOwnRecord';

export const contactPages = pagesOf({
  items: 'contacts', total: 'contactsCount', page: 'contactsPage', loading: 'contactsIsLoading', paging: 'contactsPaging', idOf: ({ _id }: UserProfile) => _id,
});

interface Question {
  userId: string;
  page: number;
  limit: number;
  searchkey: string;
}

export const getUserContactsRequest = createAsyncThunk('contacts/getUserContactsRequest', ({ userId, page, limit, searchkey }: Question) =>
  api.getUserContacts(userId, page, limit, searchkey),
);

export const deleteContacts = createAsyncThunk('contacts/deleteContacts', async ({ userId }: { userId: string }) => {
  await api.deleteContact(userId);
  return userId;
});

/** The own record is read again, since it counts the contacts. */
export const removeContact =
  (userId: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(deleteContacts({ userId })).unwrap();
    dispatch(renewOwnRecord());
  };

const slice = createSlice({
  name: 'contacts',
  initialState: contactPages.start,
  reducers: {
    clearUserContacts: () => contactPages.start,
  },
  extraReducers: (builder) =>
    builder
      .addCase(getUserContactsRequest.pending, (state, { meta: { requestId, arg } }) => contactPages.ask(state, requestId, arg.page, arg.searchkey))
      .addCase(getUserContactsRequest.fulfilled, (state, { meta: { requestId, arg: { page } }, payload: { data, total } }) =>
        contactPages.take(state, requestId, { items: data, total, page, replace: page === 1 }),
      )
      .addCase(getUserContactsRequest.rejected, (state, { meta, error }) => contactPages.fail(state, meta.requestId, error))
      .addCase(deleteContacts.fulfilled, (state, { payload }) => contactPages.remove(state, payload)),
});

export const contacts = slice.reducer;
export const { clearUserContacts } = slice.actions;
