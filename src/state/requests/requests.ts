import { createReducer } from '@reduxjs/toolkit';
import type { ContactRequest, RequestDetails } from '@/api/requests';
import { nothingOpen, openRecordOf, type Opening } from '@/state/openRecord';
import type { RootState } from '@/state/store';
import * as actions from './requestsActions';

export interface RequestsState {
  outRequests: ContactRequest[];
  incRequests: ContactRequest[];
  /** Whose requests are being answered or withdrawn. They are out of the lists, and back in them with a refusal. */
  leaving: { outRequests: string[]; incRequests: string[] };
  requestsIsLoading: boolean;
  currentRequest: RequestDetails | null;
  currentRequestOpening: Opening;
}

const initialState: RequestsState = {
  outRequests: [],
  incRequests: [],
  leaving: { outRequests: [], incRequests: [] },
  requestsIsLoading: false,
  currentRequest: null,
  currentRequestOpening: nothingOpen,
};

export const shownRequest = openRecordOf({ record: 'currentRequest', opening: 'currentRequestOpening' });

type List = keyof RequestsState['leaving'];

const leave = (state: RequestsState, list: List, memberId: string) => {
  state.leaving[list].push(memberId);
};
const stay = (state: RequestsState, list: List, memberId: string) => {
  state.leaving[list] = state.leaving[list].filter((id) => id !== memberId);
};
const remove = (state: RequestsState, list: List, memberId: string) => {
  stay(state, list, memberId);
  state[list] = state[list].filter(({ id }) => id?._id !== memberId);
};

export const requests = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.getUserRequestsRequest, (state) => {
      state.requestsIsLoading = true;
    })
    .addCase(actions.getUserRequestsSuccess, (state, { outRequests, incRequests }) => ({ ...state, outRequests, incRequests, requestsIsLoading: false }))
    .addCase(actions.getUserRequestsFailure, (state) => {
      state.requestsIsLoading = false;
    })
    .addCase(actions.getRequestRequest, (state, { requestId }) => shownRequest.ask(state, requestId))
    .addCase(actions.getRequestSuccess, (state, { request, requestId }) => shownRequest.take(state, requestId, request))
    .addCase(actions.getRequestFailure, (state, { error, requestId }) => shownRequest.fail(state, requestId, error))
    .addCase(actions.clearRequest, (state) => shownRequest.close(state))
    .addCase(actions.handleRequestRequest, (state, { requestId }) => leave(state, 'incRequests', requestId))
    .addCase(actions.handleRequestSuccess, (state, { requestId }) => remove(state, 'incRequests', requestId))
    .addCase(actions.handleRequestFailure, (state, { requestId }) => stay(state, 'incRequests', requestId))
    .addCase(actions.declineRequestRequest, (state, { requestId }) => leave(state, 'outRequests', requestId))
    .addCase(actions.declineRequestSuccess, (state, { requestId }) => remove(state, 'outRequests', requestId))
    .addCase(actions.declineRequestFailure, (state, { requestId }) => stay(state, 'outRequests', requestId)),
);

export const selectRequests = (state: RootState) => state.requests;
