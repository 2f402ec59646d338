/*
 * Reads a request to its end and turns it into plain data. The body becomes form fields, a JSON
 * value or text, depending on its content type and on whether it parses.
 */
import type { IncomingMessage } from 'node:http';
import { refuse } from './answers';
import { readForm } from './multipart';
import { partsOf } from './router';
import { withoutHost } from './storedFiles';

/** A request that has arrived whole. */
export interface Incoming {
  method: string;
  /** The path as it was sent, and its decoded parts. */
  path: string;
  parts: string[];
  query: Partial<Record<string, string>>;
  headers: IncomingMessage['headers'];
  body: unknown;
  /** The address under which the sender reached this server. */
  origin: string;
}

const bytesOf = async (request: IncomingMessage) => {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  // Joined before decoding, so a character split between two chunks stays whole.
  return Buffer.concat(chunks);
};

async function readBody(request: IncomingMessage, origin: string): Promise<unknown> {
  const bytes = await bytesOf(request);
  const type = request.headers['content-type'] ?? '';
  // An empty body is undefined and not an empty text.
  if (!bytes.length) return undefined;
  if (type.startsWith('multipart/form-data')) return readForm(bytes, type);
  const text = bytes.toString();
  if (type.includes('x-www-form-urlencoded')) return Object.fromEntries(new URLSearchParams(text));
  try {
    // The server's own address is taken out of the text before parsing. What isn't JSON stays as
    // it was sent.
    return JSON.parse(withoutHost(text, origin));
  } catch {
    return text;
  }
}

/**
 * Works on single parts after the split, so "a%2Fb" becomes "a/b" and remains one part. A
 * malformed "%" is refused with 400.
 */
const decode = (part: string) => {
  try {
    return decodeURIComponent(part);
  } catch {
    return refuse(400, `"${part}" is no encoded path part.`);
  }
};

/**
 * Only TLS sockets have the encrypted property, so its presence tells https from http.
 */
const originOf = ({ socket, headers }: IncomingMessage) => `${'encrypted' in socket ? 'https' : 'http'}://${headers.host ?? 'localhost'}`;
export const addressOf = (request: IncomingMessage) => new URL(request.url ?? '/', originOf(request));

export async function readRequest(request: IncomingMessage): Promise<Incoming> {
  const { pathname, searchParams, origin } = addressOf(request);
  return {
    method: request.method ?? 'GET',
    path: pathname,
    parts: partsOf(pathname).map(decode),
    query: Object.fromEntries(searchParams),
    headers: request.headers,
    body: await readBody(request, origin),
    origin,
  };
}
