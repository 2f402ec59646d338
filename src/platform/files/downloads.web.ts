import { checkStatus } from './FileRefused';
import type { RemoteFile } from './downloads';

/** A page can't see the folder for downloads. */
export const isDownloaded = async (_file: RemoteFile) => false;
export const openDownload = undefined;
export const removeDownload = undefined;

/** Loads the file first: the browser would save a refusal under the file's name. */
export async function download({ address, name, headers }: RemoteFile) {
  const answer = await fetch(address, { headers });
  checkStatus(answer.status);
  const link = document.createElement('a');
  link.href = URL.createObjectURL(await answer.blob());
  link.download = name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}
