import { call, put, race, take, takeEvery, type ForkEffect } from 'redux-saga/effects';
import { endpoints } from '@/api/endpoints';
import type { AcceptedAnswer, ResponseEnvelope } from '@/api/ResponseEnvelope';
import type { OpenRequests, RequestDetails } from '@/api/requests';
import { clearUserContacts } from '@/state/contacts';
import { showResponse } from '@/state/response';
import { renewOwnRecord } from '@/state/users/renewOwnRecord';
import { quietly, watch } from '@/state/actions/watch';
import * as requests from './requestsActions';

/** Also after a failure: what got no answer may be done, and what was refused may be over. The own record names contacts and requests, too. */
function* lookAgain() {
  yield put(renewOwnRecord());
  yield put(requests.getUserRequestsRequest());
}

/** An answer that is older than what was done since would bring back rows that are gone. */
const overtaking = [requests.getUserRequestsRequest, requests.handleRequestSuccess, requests.declineRequestSuccess].map(({ type }) => type);

export function* getUserRequestsWorkerSaga() {
  const { answer }: { answer?: ResponseEnvelope<OpenRequests> } = yield race({ answer: call(endpoints.getUserRequests), overtaken: take(overtaking) });
  if (!answer) return;
  const { sent_contact_request = [], pending_contact_request = [] } = answer.Data ?? {};
  yield put(requests.getUserRequestsSuccess(sent_contact_request, pending_contact_request));
}

export function* getRequestWorkerSaga({ requestType, requestId }: ReturnType<typeof requests.getRequestRequest>) {
  const { Data }: AcceptedAnswer<RequestDetails> = yield call(endpoints.getRequest, requestType, requestId);
  yield put(requests.getRequestSuccess(Data, requestId));
}

export function* handleRequestWorkerSaga({ requestType, requestId }: ReturnType<typeof requests.handleRequestRequest>) {
  yield call(endpoints.handleRequest, requestType, requestId);
  yield put(requests.handleRequestSuccess(requestType, requestId));
  if (requestType === 'add') yield put(clearUserContacts());
  yield* lookAgain();
}

export function* declineRequestWorkerSaga({ requestId }: ReturnType<typeof requests.declineRequestRequest>) {
  yield call(endpoints.declineRequest, requestId);
  yield put(requests.declineRequestSuccess(requestId));
  yield* lookAgain();
}

export function* sendRequestWorkerSaga({ requestId, message, showMessageRequest }: ReturnType<typeof requests.sendRequestRequest>) {
  try {
    yield call(endpoints.sendRequest, requestId, message);
  } catch (error) {
    yield put(renewOwnRecord()); // the other one may have been asked on another device, or be a contact by now
    throw error;
  }
  yield put(requests.sendRequestSuccess(requestId));
  yield put(showResponse({ message: showMessageRequest }));
  yield put(renewOwnRecord());
}

export function* sendReportWorkerSaga({ report, reportId }: ReturnType<typeof requests.sendReportRequest>) {
  yield call(endpoints.sendReport, report, reportId);
  yield put(renewOwnRecord());
}

export const requestsWatcherSagas: ForkEffect[] = [
  watch(requests.getUserRequestsRequest, quietly(getUserRequestsWorkerSaga, requests.getUserRequestsFailure)),
  watch(requests.getRequestRequest, quietly(getRequestWorkerSaga, (error, { requestId }) => requests.getRequestFailure(error, requestId))),
  watch(requests.handleRequestRequest, handleRequestWorkerSaga, (error, { requestId }) => requests.handleRequestFailure(error, requestId)),
  watch(requests.sendRequestRequest, sendRequestWorkerSaga, (error, { requestId }) => requests.sendRequestFailure(error, requestId)),
  watch(requests.sendReportRequest, sendReportWorkerSaga, requests.sendReportFailure),
  watch(requests.declineRequestRequest, declineRequestWorkerSaga, (error, { requestId }) => requests.declineRequestFailure(error, requestId)),
  takeEvery([requests.handleRequestFailure.type, requests.declineRequestFailure.type], lookAgain),
];
