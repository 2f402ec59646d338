/** A file that a member has attached. It has no `url` while it is uploaded. */
export interface AttachmentRecord {
  url?: string;
  fileName?: string;
  mimetype?: string;
  /** A preview picture. */
  thumb?: string;
  /** The picked file on this device, shown while it is uploaded. */
  renderUrl?: string;
  progress?: number | null;
  duration?: number;
  /** Tells the files of one list apart. */
  key?: string;
}
