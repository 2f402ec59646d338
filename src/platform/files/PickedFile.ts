export interface PickedFile {
  uri: string;
  name: string;
  type: string;
  size?: number;
  /** In browsers only. */
  content?: Blob;
}
