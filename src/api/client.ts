import { getConfig } from '@/platform/config';
import { joinAddress, type Query } from './address';
import { ask, longTimeout, readBody, serverIsDown, sessionOverText, type Patience } from './ask';
import { goneBy } from './gone';
import { noAnswer } from './noAnswer';
import { requestEvents } from './requestEvents';
import { deviceHeaders, jsonHeaders, sessionHeaders } from './requestHeaders';
import { isRecord, type ResponseEnvelope } from './ResponseEnvelope';

export interface RequestOptions extends Patience {
  query?: Query;
  /** Another base address than the back end's. */
  baseURL?: string;
  headers?: Record<string, string>;
  /** A bad gateway is a failure of this request alone: the server isn't taken for down. */
  sparesServer?: boolean;
  /** A web page is an answer too. */
  takesPages?: boolean;
  /** It outlives the page that sends it. Browsers take no more than 64 KB of it. */
  keepalive?: boolean;
}

/** For what others read or get: given up, it may have arrived, and a second try has to look for it first. */
export const patient: RequestOptions = { timeout: longTimeout };

/** The payload of an accepted answer; the whole answer where it brings a token or an empty payload. */
function unwrap(body: unknown) {
  if (!isRecord(body)) return body;
  if (body.Boolean === false) throw { message: body.Status || body.message };
  return body.Token ? body : body.Data || body;
}

/** What a refused request rejects with: the answer, with its text for the member under `message`. */
function refusal(status: number, body: unknown, { sparesServer }: RequestOptions) {
  const answer: ResponseEnvelope = isRecord(body) ? body : {};
  if (status === 502 && !sparesServer) return { ...answer, ...noAnswer(serverIsDown(answer)) };
  if (status === 401) requestEvents.sessionDoubted();
  // Several of these may follow a sign-out. Each takes the place of the dialog that says why, so it has to say it too.
  return { ...answer, ...(status >= 500 && noAnswer()), ...goneBy(status, body), message: answer.message || answer.Status || (status === 401 ? sessionOverText : undefined) };
}

async function send(method: string, path: string, data: unknown, options: RequestOptions = {}) {
  const { query, baseURL = client.baseURL, headers, takesPages, keepalive } = options;
  const isForm = data instanceof FormData; // it names its own content type
  const answer = await ask(joinAddress(baseURL, path, query), {
    method,
    headers: { ...(isForm ? {} : jsonHeaders), ...deviceHeaders(), ...sessionHeaders(), ...headers },
    body: isForm ? data : JSON.stringify(data),
    keepalive,
  }, options);
  const { status } = answer;
  const body = readBody(await answer.text());
  if (status < 200 || status > 299) throw refusal(status, body, options);
  if (typeof body === 'string' && /^\s*</.test(body) && !takesPages) throw noAnswer(); // somebody before the back end has answered in its place
  return unwrap(body);
}

/**
 * The client style of request: session headers, a time-out, only 2xx answers, the answer unwrapped to its payload.
 * Rejects with a `RequestError`. The caller names the form of the payload.
 */
export const client = {
  baseURL: getConfig().config.API ?? '',
  get: <Answer>(path: string, options?: RequestOptions) => send('GET', path, undefined, options) as Promise<Answer>,
  /** For an answer that is a list: an empty one may come as nothing at all. */
  getList: async <Item>(path: string, options?: RequestOptions) => {
    const answer = await send('GET', path, undefined, options);
    return Array.isArray(answer) ? (answer as Item[]) : [];
  },
  delete: <Answer>(path: string, options?: RequestOptions) => send('DELETE', path, undefined, options) as Promise<Answer>,
  post: <Answer>(path: string, body?: unknown, options?: RequestOptions) => send('POST', path, body, options) as Promise<Answer>,
  put: <Answer>(path: string, body?: unknown, options?: RequestOptions) => send('PUT', path, body, options) as Promise<Answer>,
  patch: <Answer>(path: string, body?: unknown, options?: RequestOptions) => send('PATCH', path, body, options) as Promise<Answer>,
};
