import type { PickedFile } from './PickedFile';

export type Files = Record<string, PickedFile | undefined>;

/** A form with a part for each file. React Native's own requests read a file by its address when they send it. */
export function fileForm(files: Files) {
  const form = new FormData();
  for (const [part, file] of Object.entries(files)) {
    if (file) form.append(part, { uri: file.uri, name: file.name, type: file.type } as unknown as Blob);
  }
  return form;
}

/** Like `fetch`, which would hold the whole film in memory and knows no addresses of files. */
export const sendForm = (address: string, { method = 'POST', headers, body, signal }: RequestInit) =>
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
