import type { ServerResponse } from 'node:http';
import type { Answer } from './answers';
import { withHost } from './storedFiles';

/** Phones, tests and development pages call from other addresses. */
const fromAnywhere = {
  'access-control-allow-origin': '*',
  'access-control-allow-headers': '*',
  'access-control-allow-methods': 'GET, POST, PUT, PATCH, DELETE',
  'access-control-expose-headers': '*',
  'access-control-max-age': '7200',
};

export function send(response: ServerResponse, { status, headers, body }: Answer, origin = '') {
  const bytes = typeof body === 'string' ? Buffer.from(withHost(body, origin)) : body;
  response.writeHead(status, { ...fromAnywhere, 'cache-control': 'no-store', 'content-length': bytes?.length ?? 0, ...headers });
  response.end(bytes);
}
