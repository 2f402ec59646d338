import { createReducer } from '@reduxjs/toolkit';
import type { ContactRequest, RequestDetails } from '@/api/requests';
import { reasonOf } from '@/state/reasonOf';
import { nothingOpen, openRecordOf, type Opening } from '@/state/records/openRecord';
import * as actions from './requestsActions';

type List = 'outRequests' | 'incRequests';

export interface RequestsState extends Record<List, ContactRequest[]> {
  /** Also true before the first answer. */
  requestsIsLoading: boolean;
  requestsFailure: { reason?: string } | null;
  /** The members whose requests are being accepted, refused or withdrawn. The lists leave them out, unless that fails. */
  leaving: Record<List, string[]>;
  currentRequest: RequestDetails | null;
  currentRequestOpening: Opening;
}

const initialState: RequestsState = {
  outRequests: [],
  incRequests: [],
  requestsIsLoading: true,
  requestsFailure: null,
  leaving: { outRequests: [], incRequests: [] },
  currentRequest: null,
  currentRequestOpening: nothingOpen,
};

export const shownRequest = openRecordOf({ record: 'currentRequest', opening: 'currentRequestOpening' });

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
    .addCase(actions.getUserRequestsRequest, (state) => ({ ...state, requestsIsLoading: true, requestsFailure: null }))
    .addCase(actions.getUserRequestsSuccess, (state, { outRequests, incRequests }) => ({ ...state, outRequests, incRequests, requestsIsLoading: false }))
    .addCase(actions.getUserRequestsFailure, (state, { error }) => ({ ...state, requestsIsLoading: false, requestsFailure: { reason: reasonOf(error) } }))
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

/** Leaves out requests that are being answered, and those of members who have left. */
const openOnes = (list: List) => (state: RequestsState) =>
  state[list].flatMap(({ _id, id: member }) => (member && !state.leaving[list].includes(member._id) ? [{ _id, member }] : []));

export const selectOutRequests = openOnes('outRequests');
export const selectIncRequests = openOnes('incRequests');
