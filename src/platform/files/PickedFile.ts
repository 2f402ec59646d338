/** A file that the member has picked on this device. */
export interface PickedFile {
  uri: string;
  name: string;
  type: string;
  /** In bytes, where the device tells it. */
  size?: number;
  /** Its content, in a browser. */
  content?: Blob;
}
