import { checkStatus } from './FileRefused';
import type { RemoteFile } from './downloads';

/** A page can't look into the folder of downloads, nor open what lies there. */
export const isDownloaded = async (_file: RemoteFile) => false;
export const openDownload = undefined;
export const removeDownload = undefined;

/** Hands the file to the browser when all of it is there: a link alone would save a refusal under the file's name. */
export async function download({ address, name, headers }: RemoteFile) {
  const answer = await fetch(address, { headers });
  checkStatus(answer.status);
  const link = document.createElement('a');
  link.href = URL.createObjectURL(await answer.blob());
  link.download = name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}
