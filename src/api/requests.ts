import { path } from './address';
import { directRequest } from './directRequest';
import type { UserProfile } from './UserProfile';

export interface ContactRequest {
  _id: string;
  /** The other member. Missing after that member has left. */
  id?: UserProfile;
}

export interface OpenRequests {
  sent_contact_request?: ContactRequest[];
  pending_contact_request?: ContactRequest[];
}

export type RequestType = 'pendingrequest' | 'sentrequest';

export interface RequestDetails {
  _id: string;
  message?: string;
}

export interface MemberReport {
  name: string;
  reasons: number[];
  reasonsdesc: string[];
  message: string;
}

export const getUserRequests = () => directRequest<OpenRequests>('GET', '/v2/contactrequests');

/** `requestId` is always the other member's id. */
export const getRequest = (requestType: RequestType, requestId: string) =>
  directRequest<RequestDetails>('GET', path`/v2/contact/${requestType}/${requestId}`);

export const handleRequest = (requestType: 'add' | 'decline', requestId: string) =>
  directRequest('POST', path`/v2/contact/${requestType}/${requestId}`);

export const sendRequest = (requestId: string, message: string) =>
  directRequest('POST', path`/v2/contact/request/${requestId}`, { body: { message } });

export const declineRequest = (requestId: string) => directRequest('POST', path`/v2/contact/cancelRequest/${requestId}`);

export const sendReport = (report: MemberReport, reportId: string) => directRequest('POST', path`/v2/report/${reportId}`, { body: report });
