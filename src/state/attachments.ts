import type { AttachmentRecord } from '@/api/AttachmentRecord';
import { classicAction } from './actions/classicAction';
import type { RootState } from './store';

/** Where files were kept before `media`. No screen reads it. */
export interface AttachmentsState {
  currentAttachments: AttachmentRecord[];
  attachmentIsLoading: boolean;
  attachmentsLoadingCounter: number;
  currentVideo: AttachmentRecord;
  videoIsLoading: boolean;
}

const initialState: AttachmentsState = {
  currentAttachments: [], attachmentIsLoading: false, attachmentsLoadingCounter: 0, currentVideo: {}, videoIsLoading: false,
};

export const clearAttachmentsRequest = classicAction('CLEAR_ATTACHMENTS_REQUEST');

export const attachments = (state = initialState, action: { type: string }): AttachmentsState =>
  clearAttachmentsRequest.match(action) ? { ...state, currentAttachments: [], currentVideo: {} } : state;

export const selectAttachments = (state: RootState) => state.attachments;
