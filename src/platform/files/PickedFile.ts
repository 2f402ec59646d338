/** A file that the member has picked. */
export interface PickedFile {
  uri: string;
  name: string;
  type: string;
  /** In bytes, if the device tells it. */
  size?: number;
  /** In browsers only. */
  content?: Blob;
}
