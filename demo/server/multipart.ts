/** One file of an upload form. */
export interface UploadedFile {
  fileName: string;
  type: string;
  bytes: Buffer;
}

export const isFile = (value: unknown): value is UploadedFile =>
  typeof value === 'object' && value !== null && 'bytes' in value && Buffer.isBuffer(value.bytes);

/** The fields of a form: texts, and files with their content. */
export function readForm(body: Buffer, contentType: string) {
  const boundary = Buffer.from(`\r\n--${/boundary="?([^";]+)/.exec(contentType)?.[1]}`);
  const whole = Buffer.concat([Buffer.from('\r\n'), body]);
  const fields: Record<string, string | UploadedFile> = {};
  let start = whole.indexOf(boundary) + boundary.length;
  for (let end = whole.indexOf(boundary, start); end >= 0; end = whole.indexOf(boundary, start)) {
    const headEnd = whole.indexOf('\r\n\r\n', start);
    const head = whole.toString('utf8', start, headEnd);
    const bytes = whole.subarray(headEnd + 4, end);
    const name = /[ ;]name="([^"]*)"/.exec(head)?.[1] ?? '';
    const fileName = /filename="([^"]*)"/.exec(head)?.[1];
    const type = /content-type: *([^\r\n]+)/i.exec(head)?.[1] ?? 'application/octet-stream';
    fields[name] = fileName === undefined ? bytes.toString() : { fileName, type, bytes };
    start = end + boundary.length;
  }
  return fields;
}
