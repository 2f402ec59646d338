/** The server has answered, but without the file. */
export class FileRefused extends Error {}

export function checkStatus(status: number) {
  if (status < 200 || status >= 300) throw new FileRefused(`The file was answered with ${status}.`);
}
