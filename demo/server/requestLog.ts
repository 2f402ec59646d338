import type { Incoming } from './incoming';
import { isFile } from './multipart';

export interface LoggedRequest extends Pick<Incoming, 'method' | 'path' | 'query' | 'headers' | 'body'> {
  /** Missing as long as no answer has gone out. */
  status?: number;
  /** When it arrived, in milliseconds since 1970. */
  at: number;
}

/** A server that runs for days forgets the oldest. */
const kept = 10_000;

/** Of an uploaded file its size in place of its content. */
const described = (body: unknown): unknown => {
  if (isFile(body)) return { fileName: body.fileName, type: body.type, size: body.bytes.length };
  if (typeof body !== 'object' || body === null || Array.isArray(body)) return body;
  return Object.fromEntries(Object.entries(body).map(([name, value]) => [name, isFile(value) ? described(value) : value]));
};

export class RequestLog {
  all: LoggedRequest[] = [];

  add({ method, path, query, headers, body }: Incoming) {
    const request: LoggedRequest = { method, path, query, headers, body: described(body), at: Date.now() };
    this.all.push(request);
    if (this.all.length > kept) this.all.shift();
    return request;
  }

  clear() {
    this.all = [];
  }
}
