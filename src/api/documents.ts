import type { AttachmentRecord } from './AttachmentRecord';
import { path } from './address';
import { client, patient } from './client';
import { directRequest } from './directRequest';
import { unlessGone } from './gone';
import type { MemberLine } from './PostRecord';

export interface DocumentRecord {
  _id: string;
  /** With its ending. */
  filename?: string;
  /** An address, or a path on the file host. */
  path?: string;
  /** A preview picture, addressed like the file. */
  thumb?: string;
  mimetype?: string;
  createdAt?: string;
  /** Older records hold the id alone. */
  uploader?: MemberLine | string;
  content?: string;
}

export interface FolderRecord {
  _id: string;
  title?: string;
  creator?: string;
  isPrivate?: boolean;
}

export interface FolderListing {
  folders?: FolderRecord[];
  files?: DocumentRecord[];
}

export type SortOrder = 'asc' | 'desc';
export type SortBy = 'name' | 'createdAt';

/** The files are uploaded before. */
export interface DocumentUploadRequest {
  type: 'mobile';
  documents: AttachmentRecord[];
  awsUpload: true;
  /** Missing at the top level. */
  folder?: string;
}

export const getRootFolder = (sortOrder: SortOrder = 'desc', sortBy: SortBy = 'name') =>
  client.get<FolderListing>('/folders', { query: { sortOrder, sortBy } });
export const getFolderById = (folderId: string, sortOrder: SortOrder = 'desc', sortBy: SortBy = 'name') =>
  client.get<FolderListing>(path`/folders/${folderId}`, { query: { sortOrder, sortBy } });

/** `parent` is empty at the top level. */
export const createFolder = (parent: string, title: string) => client.post<FolderRecord>(path`/folders/${parent}`, { title }, patient);
export const renameFolder = (folderId: string, title: string) => client.patch<unknown>(path`/folders/${folderId}`, { title });
export const deleteFolder = (folderId: string) => client.delete<unknown>(path`/folders/${folderId}`).catch(unlessGone);

export const uploadDocuments = (request: DocumentUploadRequest) => client.post<DocumentRecord[]>('/v4/documents', request, patient);
export const renameDocument = (documentId: string, filename: string) => client.put<unknown>(path`/v4/documents/${documentId}`, { filename });
/** Null stands for the top level. */
export const moveDocument = (documentId: string, parent: string | null) => client.put<unknown>(path`/v4/documents/${documentId}`, { parent });
export const deleteDocument = (documentId: string) => directRequest('DELETE', path`/v4/documents/${documentId}`).catch(unlessGone);

/** Counts that a member has opened or saved a document. Nobody waits for it. */
export const statisticDocuments = (documentId: string, action: 'seen' | 'downloaded') =>
  client.put<unknown>(path`/v4/documents/${documentId}/${action}`, undefined, { timeout: 3000, quiet: true });
