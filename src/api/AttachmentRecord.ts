/** A file that a member attached. Without `url` it is still being uploaded, or its upload failed. */
export interface AttachmentRecord {
  url?: string;
  fileName?: string;
  mimetype?: string;
  /** Preview picture, where the server has one. */
  thumb?: string;
  /** The picked file on this device, shown while it is uploaded. */
  renderUrl?: string;
  progress?: number | null;
  duration?: number;
  /** Tells the files of one list apart. */
  key?: string;
}
