import { config } from '@/platform/config';
import { joinAddress, type Query } from './address';
import { ask, longTimeout, readBody, serverIsDown, sessionOverText, type Patience } from './ask';
import { goneBy } from './gone';
import { noAnswer } from './noAnswer';
import { requestEvents } from './requestEvents';
import { deviceHeaders, jsonHeaders, sessionHeaders } from './requestHeaders';
import { isRecord, type ResponseEnvelope } from './ResponseEnvelope';

export interface RequestOptions extends Patience {
  query?: Query;
  baseURL?: string;
  /** A bad gateway fails only this request. Otherwise the server counts as down. */
  sparesServer?: boolean;
  /** The answer may be a web page. */
  takesPages?: boolean;
  /** The request outlives its page. Browsers limit it to 64 KB. */
  keepalive?: boolean;
}

/** For what others read or get. After a time-out it may have arrived, so a second try has to look for it first. */
export const patient: RequestOptions = { timeout: longTimeout };

/** Returns `Data`, or the whole answer if it has a token or no `Data`. */
function unwrap(body: unknown) {
  if (!isRecord(body)) return body;
  if (body.Boolean === false) throw { message: body.Status || body.message };
  return body.Token ? body : body.Data || body;
}

/** What a refused request rejects with: the answer, and its text for the member as `message`. */
function refusal(status: number, body: unknown, { sparesServer }: RequestOptions) {
  const answer: ResponseEnvelope = isRecord(body) ? body : {};
  if (status === 502 && !sparesServer) return { ...answer, ...noAnswer(serverIsDown(answer)) };
  if (status === 401) requestEvents.sessionDoubted();
  // After a sign-out, several of these may replace the dialog that says why. So each of them says why.
  return { ...answer, ...(status >= 500 && noAnswer()), ...goneBy(status, body), message: answer.message || answer.Status || (status === 401 ? sessionOverText : undefined) };
}

async function send(method: string, path: string, data: unknown, options: RequestOptions = {}) {
  const { query, baseURL = client.baseURL, takesPages, keepalive } = options;
  const isForm = data instanceof FormData; // a form sets its own content type
  const answer = await ask(joinAddress(baseURL, path, query), {
    method,
    headers: { ...(isForm ? {} : jsonHeaders), ...deviceHeaders(), ...sessionHeaders() },
    body: isForm ? data : JSON.stringify(data),
    keepalive,
  }, options);
  const { status } = answer;
  const body = readBody(await answer.text());
  if (status < 200 || status > 299) throw refusal(status, body, options);
  if (typeof body === 'string' && /^\s*</.test(body) && !takesPages) throw noAnswer(); // a server on the way has answered in place of the back end
  return unwrap(body);
}

/**
 * The client style of request: session headers, a time-out, only 2xx answers, the answer unwrapped to its payload.
 * Rejects with a `RequestError`. The caller names the form of the payload.
 */
export const client = {
  baseURL: config.API,
  get: <Answer>(path: string, options?: RequestOptions) => send('GET', path, undefined, options) as Promise<Answer>,
  /** For a list. An empty one may come without `Data`. */
  getList: async <Item>(path: string, options?: RequestOptions) => {
    const answer = await send('GET', path, undefined, options);
    return Array.isArray(answer) ? (answer as Item[]) : [];
  },
  delete: <Answer>(path: string, options?: RequestOptions) => send('DELETE', path, undefined, options) as Promise<Answer>,
  post: <Answer>(path: string, body?: unknown, options?: RequestOptions) => send('POST', path, body, options) as Promise<Answer>,
  put: <Answer>(path: string, body?: unknown, options?: RequestOptions) => send('PUT', path, body, options) as Promise<Answer>,
  patch: <Answer>(path: string, body?: unknown, options?: RequestOptions) => send('PATCH', path, body, options) as Promise<Answer>,
};
