import { getConfig } from '@/platform/config';
import { storage } from '@/platform/storage';
import { withoutNulls } from '@/platform/withoutNulls';
import { joinAddress, type Query } from './address';
import { limit, TimedOut } from './limit';
import { requestEvents } from './requestEvents';
import { deviceHeaders, jsonHeaders, sessionHeaders } from './requestHeaders';
import { isRecord, type ResponseEnvelope } from './ResponseEnvelope';

export const API = getConfig().config.API ?? '';

function parse(text: string): unknown {
  try {
    return withoutNulls(JSON.parse(text));
  } catch {
    throw new SyntaxError('The answer is no JSON'); // the original one quotes from it, and is reported
  }
}

export const authHeader = async () => ({ ...jsonHeaders, ...deviceHeaders(), ...sessionHeaders() });

/**
 * The whole envelope, or a rejection. `sentToken` is the token that the request carried: an expired session that
 * has been replaced or ended since signs nobody out.
 */
export async function handleResponse<Data>(answer: Response, sentToken?: string): Promise<ResponseEnvelope<Data>> {
  const text = await answer.text();
  const body = text ? parse(text) : undefined;
  const envelope: ResponseEnvelope<Data> = isRecord(body) ? body : {};
  if (envelope.Boolean === true) {
    if (answer.status >= 400) throw envelope;
    return envelope;
  }
  if (answer.status === 401) {
    if (sentToken === storage.getString('token')) requestEvents.sessionExpired();
    throw { message: 'Error 401. Bitte loggen Sie sich erneut ein.' };
  }
  if (answer.status === 502) requestEvents.serverDown();
  throw { message: envelope.Status || envelope.message };
}

interface DirectOptions {
  query?: Query;
  body?: unknown;
  /** Sign-in and its kin carry no session: they send their content type alone. A covered form waits for them, so they give up after a while. */
  withoutSession?: boolean;
}

/** The direct style of request: with a session no time-out, the whole envelope, an expired session signs out. */
export async function directRequest<Data = unknown>(method: string, path: string, options: DirectOptions = {}) {
  const { query, body, withoutSession = false } = options;
  const sentToken = withoutSession ? undefined : storage.getString('token');
  const limited = limit(withoutSession ? 20000 : 0);
  try {
    const answer = await fetch(joinAddress(API, path, query), {
      method,
      headers: withoutSession ? jsonHeaders : await authHeader(),
      body: body === undefined ? undefined : JSON.stringify(body),
      signal: limited.signal,
    });
    return await handleResponse<Data>(answer, sentToken);
  } catch (error) {
    throw limited.isTimedOut ? new TimedOut() : error;
  } finally {
    limited.release();
  }
}
