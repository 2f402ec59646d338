import { Platform } from 'react-native';
import type { PickedFile } from './PickedFile';

export type Files = Record<string, PickedFile | undefined>;

/** In bytes. What React Native sends itself, an iPhone holds in its memory several times. The system ends apps that take too much of it. */
const mostInMemory = 50_000_000;

const films = new WeakMap<object, [part: string, film: PickedFile]>();

/** A form with a part for each file. React Native's own requests read a file by its address when they send it. */
export function fileForm(files: Files) {
  const form = new FormData();
  for (const [part, file] of Object.entries(files)) {
    if (file) form.append(part, { uri: file.uri, name: file.name, type: file.type } as unknown as Blob);
  }
  const [only, ...others] = Object.entries(files);
  if (Platform.OS === 'ios' && only?.[1] && !others.some(([, file]) => file) && (only[1].size ?? 0) > mostInMemory) films.set(form, [only[0], only[1]]);
  return form;
}

/** Piece by piece, and on while the phone is locked. The server gets the name that the file has on the device: so it is copied, which takes no room. */
async function sendFromDisk(address: string, { headers, signal }: RequestInit, [fieldName, { uri, name, type }]: [string, PickedFile]) {
  const { Directory, File, Paths, UploadType } = await import('expo-file-system');
  const folder = new Directory(Paths.cache, `upload-${Date.now()}`);
  folder.create();
  try {
    const film = new File(folder, name);
    await new File(uri).copy(film);
    const options = { uploadType: UploadType.MULTIPART, fieldName, mimeType: type, headers: headers as Record<string, string>, signal: signal ?? undefined };
    const { status, body } = await film.upload(address, options);
    return { status, text: async () => body };
  } finally {
    folder.delete();
  }
}

/** Like `fetch`, which knows no addresses of files. */
export function sendForm(address: string, request: RequestInit) {
  const film = films.get(request.body as FormData);
  return film ? sendFromDisk(address, request, film) : sendAtOnce(address, request);
}

const sendAtOnce = (address: string, { method = 'POST', headers, body, signal }: RequestInit) =>
  new Promise<{ status: number; text: () => Promise<string> }>((resolve, reject) => {
    if (signal?.aborted) return reject();
    const request = new XMLHttpRequest();
    request.open(method, address);
    for (const [name, value] of Object.entries(headers ?? {})) request.setRequestHeader(name, String(value));
    request.onload = () => resolve({ status: request.status, text: async () => request.responseText });
    request.onerror = reject;
    request.ontimeout = reject; // iOS gives up after a minute in a tunnel
    request.onabort = reject;
    signal?.addEventListener('abort', () => request.abort());
    request.send(body as FormData);
  });
