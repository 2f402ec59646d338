import type { ContactRequest, MemberReport, RequestDetails, RequestType } from '@/api/requests';
import { classicAction, failureOf } from '@/state/actions/classicAction';

export const getUserRequestsRequest = classicAction('GET_USER_REQUESTS_REQUEST');
export const getUserRequestsSuccess = classicAction('GET_USER_REQUESTS_SUCCESS', (outRequests: ContactRequest[], incRequests: ContactRequest[]) => ({
  outRequests,
  incRequests,
}));
export const getUserRequestsFailure = failureOf('GET_USER_REQUESTS_FAILURE');

/** `requestId` is the other member's id. */
const about = (requestId: string) => ({ requestId });
const refused = (error: unknown, requestId: string) => ({ error, requestId });

export const getRequestRequest = classicAction('GET_REQUEST_REQUEST', (requestType: RequestType, requestId: string) => ({ requestType, requestId }));
export const getRequestSuccess = classicAction('GET_REQUEST_SUCCESS', (request: RequestDetails, requestId: string) => ({ request, requestId }));
export const getRequestFailure = classicAction('GET_REQUEST_FAILURE', refused);
export const clearRequest = classicAction('CLEAR_REQUEST');

const answerTo = (requestType: 'add' | 'decline', requestId: string) => ({ requestType, requestId });

/** Accepts or refuses a received request. */
export const handleRequestRequest = classicAction('HANDLE_REQUEST_REQUEST', answerTo);
export const handleRequestSuccess = classicAction('HANDLE_REQUEST_SUCCESS', answerTo);
export const handleRequestFailure = classicAction('HANDLE_REQUEST_FAILURE', refused);

/** Withdraws a sent request. */
export const declineRequestRequest = classicAction('DECLINE_REQUEST_REQUEST', about);
export const declineRequestSuccess = classicAction('DECLINE_REQUEST_SUCCESS', about);
export const declineRequestFailure = classicAction('DECLINE_REQUEST_FAILURE', refused);

/** `showMessageRequest` is the text to show after the success. */
export const sendRequestRequest = classicAction('SEND_REQUEST_REQUEST', (requestId: string, message: string, showMessageRequest: string) => ({
  requestId, message, showMessageRequest,
}));
export const sendRequestSuccess = classicAction('SEND_REQUEST_SUCCESS', about);
export const sendRequestFailure = classicAction('SEND_REQUEST_FAILURE', refused);

export const sendReportRequest = classicAction('SEND_REPORT_REQUEST', (report: MemberReport, reportId: string) => ({ report, reportId }));
export const sendReportFailure = failureOf('SEND_REPORT_FAILURE');
