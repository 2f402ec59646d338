import { config } from '@/platform/config';
import { storage } from '@/platform/storage/storage';
import { joinAddress, type Query } from './address';
import { ask, longTimeout, readBody, serverIsDown, sessionOverText } from './ask';
import { goneBy } from './gone';
import { noAnswer } from './noAnswer';
import { requestEvents } from './requestEvents';
import { deviceHeaders, jsonHeaders, sessionHeaders } from './requestHeaders';
import { isRecord, type ResponseEnvelope } from './ResponseEnvelope';

export const API = config.API;

export const authHeader = async () => ({ ...jsonHeaders, ...deviceHeaders(), ...sessionHeaders() });

/**
 * The whole envelope, or a rejection. `sentToken` is the token that the request carried: an expired session that
 * has been replaced or ended since signs nobody out.
 */
export async function handleResponse<Data>(answer: Pick<Response, 'status' | 'text'>, sentToken?: string): Promise<ResponseEnvelope<Data>> {
  const { status } = answer;
  const text = await answer.text();
  const body = readBody(text);
  const envelope: ResponseEnvelope<Data> = isRecord(body) ? body : {};
  if (status === 502) throw noAnswer(serverIsDown(envelope));
  if (text && typeof body === 'string') throw new SyntaxError('The answer is no JSON');
  if (envelope.Boolean === true) {
    if (status >= 400) throw envelope;
    return envelope;
  }
  if (status === 401) {
    if (sentToken === storage.getString('token')) requestEvents.sessionExpired(sessionOverText);
    throw { message: sessionOverText };
  }
  const message = envelope.Status || envelope.message;
  throw status < 500 ? { message, ...goneBy(status, body) } : noAnswer(message);
}

interface DirectOptions {
  query?: Query;
  body?: unknown;
  /** Sends no session headers, such as for the sign-in. */
  withoutSession?: boolean;
  /** In milliseconds. */
  timeout?: number;
}

/** The direct style of request: returns the whole envelope. An expired session signs the member out. */
export async function directRequest<Data = unknown>(method: string, path: string, options: DirectOptions = {}) {
  const { query, body, withoutSession = false, timeout = withoutSession ? 20000 : longTimeout } = options;
  const sentToken = withoutSession ? undefined : storage.getString('token');
  const answer = await ask(joinAddress(API, path, query), {
    method,
    headers: withoutSession ? jsonHeaders : await authHeader(),
    body: body === undefined ? undefined : JSON.stringify(body),
  }, { timeout, quiet: true });
  return handleResponse<Data>(answer, sentToken);
}

export async function directList<Item>(...request: Parameters<typeof directRequest>): Promise<ResponseEnvelope<Item[]>> {
  const answer = await directRequest<Item[]>(...request);
  return Array.isArray(answer.Data) ? answer : { ...answer, Data: undefined };
}
