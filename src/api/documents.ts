import { path } from './address';
import { client } from './client';
import type { MemberLine } from './PostRecord';

/** A file of the association's document store. */
export interface DocumentRecord {
  _id: string;
  /** With its ending. */
  filename?: string;
  /** Where it lies: an address, or a path on the file host. */
  path?: string;
  /** Preview picture, addressed like the file itself. */
  thumb?: string;
  mimetype?: string;
  createdAt?: string;
  /** Older records hold the member's id alone. */
  uploader?: MemberLine | string;
  /** The document's words. */
  content?: string;
}

export interface FolderRecord {
  _id: string;
  title?: string;
  /** A member's id. */
  creator?: string;
  isPrivate?: boolean;
}

/** Counts that a member has opened or saved a document. */
export const statisticDocuments = (documentId: string, action: 'seen' | 'downloaded') =>
  client.put<unknown>(path`/v4/documents/${documentId}/${action}`);
