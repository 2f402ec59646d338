import { path } from './address';
import type { AttachmentRecord } from './AttachmentRecord';
import { client, patient } from './client';
import type { UserProfile } from './UserProfile';

export type MentoringProfile = Required<
  Pick<UserProfile, 'isMentor' | 'mentoringRegions' | 'topics' | 'departments' | 'mentoringActive' | 'mentorPdf' | 'mentoringPolicyAccepted'>
>;

export type MentoringSearchCriteria = Pick<MentoringProfile, 'mentoringRegions' | 'topics' | 'departments'>;
export type Criterion = keyof MentoringSearchCriteria;

/** Everything that can be chosen, and the circle with the programme's news. */
export interface MentoringData extends MentoringSearchCriteria {
  newsKreise: string;
}

/** Only the association sets "force_finish". */
export type MentoringRequestStatus = 'sent' | 'accepted' | 'declined' | 'cancelled' | 'finished' | 'force_finish';

export interface MentoringMember extends UserProfile {
  status?: string;
}

/** A request to a mentor, and the mentorship that follows from it. */
export interface MentoringRequest {
  _id: string;
  /** The mentee. */
  sender: MentoringMember;
  /** The mentor. */
  receiver: MentoringMember;
  status: MentoringRequestStatus;
  text?: string;
  images?: AttachmentRecord[];
  videos?: AttachmentRecord[];
  documents?: AttachmentRecord[];
  /** Whether the other side has seen the last change. */
  isInformed?: boolean;
  /** Who made the last change. */
  finisherId?: string;
}

export interface MentoringRequests {
  /** To the member as a mentor. */
  incomingRequests: MentoringRequest[];
  /** By the member as a mentee. */
  outgoingRequests: MentoringRequest[];
  /** Mentorships with the member as the mentor. */
  mentees: MentoringRequest[];
  /** Mentorships with the member as the mentee. */
  mentors: MentoringRequest[];
}

type Files = Pick<MentoringRequest, 'images' | 'videos' | 'documents'>;

export const mentoringGetData = () => client.get<Partial<MentoringData>>('/mentoring/info');
export const mentoringGetInfoPage = () => client.get<{ content?: string }>('/mentoring/page-info');

export const mentoringUpdateProfile = (profile: MentoringProfile) => client.put<Partial<MentoringProfile>>('/mentoring/profile', profile);
export const mentoringDeleteProfile = () => client.delete<unknown>('/mentoring/profile');
export const becomeMentor = () => client.post<unknown>('/mentoring/become-mentor');
export const becomeMentee = () => client.post<unknown>('/mentoring/become-mentee');

export const mentoringFindMentor = (criteria: MentoringSearchCriteria) => client.post<{ list?: MentoringMember[] }>('/mentoring/find-mentor', criteria);

export const mentoringGetRequests = () => client.get<{ [List in keyof MentoringRequests]?: Partial<MentoringRequest>[] }>('/mentoring/request', { quiet: true });
export const mentoringSendRequest = (receiverId: string, text: string, { images, videos, documents }: Files, mentoringRegions?: string[]) =>
  client.post<unknown>('/mentoring/request', { text, receiverId, images, videos, documents, mentoringRegions }, patient);
export const mentoringUpdateRequest = (id: string, status: MentoringRequestStatus, text = '') => client.patch<unknown>(path`/mentoring/request/${id}/${status}`, { text });
export const mentoringMarkAsRead = (id: string) => client.patch<unknown>(path`/mentoring/request/${id}/seen`, undefined, { quiet: true });
/** Reminds the mentor by mail. */
export const mentoringRepetEmail = (id: string) => client.post<unknown>(path`/mentoring/request/${id}/repeat`, undefined, patient);
