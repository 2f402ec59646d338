import type { Files } from './fileForm';

export function fileForm(files: Files) {
  const form = new FormData();
  for (const [part, file] of Object.entries(files)) {
    if (file?.content) form.append(part, file.content, file.name);
  }
  return form;
}

export const sendForm = (address: string, request: RequestInit) => fetch(address, request);
