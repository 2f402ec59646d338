import { Platform } from 'react-native';
import type { PickedFile } from './PickedFile';

export type Files = Record<string, PickedFile | undefined>;

/** A form with a part for each file. React Native reads a file when it sends it. */
export function fileForm(files: Files) {
  const form = new FormData();
  for (const [part, file] of Object.entries(files)) {
    if (file) form.append(part, file as unknown as Blob);
  }
  return form;
}

type Part = PickedFile & { fieldName: string };

/** In bytes. An iPhone holds such a form in its memory several times, and may end the app for that. */
const mostInMemory = 50_000_000;

/** A large file is sent alone, without a preview picture. */
function largeFileIn(form: unknown) {
  const parts = (form as { getParts: () => Part[] }).getParts();
  return Platform.OS === 'ios' ? parts.find(({ size = 0 }) => size > mostInMemory) : undefined;
}

/**
 * Piece by piece, and on while the phone is locked. The server gets the name that the file has on the disk: so it is copied, which
 * takes no room there, under the name that React Native would send.
 */
async function sendFromDisk(address: string, { headers, signal }: RequestInit, { fieldName, uri, name, type }: Part) {
  const { Directory, File, Paths, UploadType } = await import('expo-file-system');
  const folder = new Directory(Paths.cache, `upload-${Math.random()}`);
  folder.create();
  try {
    const file = new File(folder, encodeURIComponent(name).slice(-200)); // the disk takes no longer names
    await new File(uri).copy(file);
    const options = { uploadType: UploadType.MULTIPART, fieldName, mimeType: type, headers: headers as Record<string, string>, signal: signal ?? undefined };
    const { status, body } = await file.upload(address, options);
    return { status, text: async () => body };
  } finally {
    if (folder.exists) folder.delete(); // the system may have deleted it
  }
}

/** In milliseconds. By default an iPhone gives up after a minute without a network. Android would count the whole upload, and needs no limit. */
const silence = Platform.OS === 'ios' ? 600_000 : 0;

const sendAtOnce = (address: string, { method = 'POST', headers, body, signal }: RequestInit) =>
  new Promise<{ status: number; text: () => Promise<string> }>((resolve, reject) => {
    if (signal?.aborted) return reject();
    const request = new XMLHttpRequest();
    request.open(method, address);
    request.timeout = silence;
    new Headers(headers).forEach((value, name) => request.setRequestHeader(name, value));
    request.onload = () => resolve({ status: request.status, text: async () => request.responseText });
    request.onerror = reject;
    request.ontimeout = reject;
    request.onabort = reject;
    signal?.addEventListener('abort', () => request.abort());
    request.send(body as FormData);
  });

/** Like `fetch`, but it can send files from the disk. */
export function sendForm(address: string, request: RequestInit) {
  const file = largeFileIn(request.body);
  return file ? sendFromDisk(address, request, file) : sendAtOnce(address, request);
}
