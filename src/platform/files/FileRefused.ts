/** The server was reached and didn't give the file. */
export class FileRefused extends Error {}

export function checkStatus(status: number) {
  if (status < 200 || status >= 300) throw new FileRefused(`The file was answered with ${status}.`);
}
