import axios, { isAxiosError, type AxiosProgressEvent, type AxiosResponse } from 'axios';
import { getConfig } from '@/app/config';
import { joinAddress, type Query } from './address';
import { deviceHeaders, jsonHeaders, sessionHeaders } from './requestHeaders';
import { requestEvents } from './requestEvents';
import { isRecord, type RequestError } from './ResponseEnvelope';

const timeoutText = 'Connection timed out. Please try again later';

export interface RequestOptions {
  query?: Query;
  /** Another base address than the back end's. */
  baseURL?: string;
  /** In milliseconds; 0 waits as long as it takes. */
  timeout?: number;
  signal?: AbortSignal;
  headers?: Record<string, string>;
  onUploadProgress?: (progress: AxiosProgressEvent) => void;
  /** For requests that no member asked for: their time-out shows no message. */
  quiet?: boolean;
}

const transport = axios.create({
  timeout: 20000,
  transitional: { clarifyTimeoutError: true },
  headers: { ...jsonHeaders, ...deviceHeaders() },
});

/** The payload of an accepted answer; the whole answer where it brings a token or an empty payload. */
function unwrap({ data: body }: AxiosResponse<unknown>) {
  if (!isRecord(body)) return body;
  if (body.Boolean === false) throw { message: body.Status || body.message };
  return body.Token ? body : body.Data || body;
}

function failure(error: unknown, quiet: boolean): unknown {
  if (!isAxiosError(error)) return error;
  const { response } = error;
  const timedOut = error.code === 'ETIMEDOUT';
  if (timedOut && !quiet) requestEvents.timedOut(timeoutText);
  if (response?.status === 502) requestEvents.serverDown();
  if (!response) return { message: timedOut ? timeoutText : error.message, code: error.code };
  const body: unknown = response.data;
  return isRecord(body) ? { ...body, message: body.message || body.Status } : {};
}

async function send(method: string, path: string, data: unknown, options: RequestOptions = {}) {
  const { query, baseURL = client.baseURL, quiet = false, headers, ...rest } = options;
  try {
    return unwrap(await transport.request({
      ...rest,
      method,
      data,
      url: joinAddress(baseURL, path, query),
      headers: { ...sessionHeaders(), ...headers },
    }));
  } catch (error) {
    throw failure(error, quiet);
  }
}

/**
 * The client style of request: session headers, a time-out, only 2xx answers, the answer unwrapped to its payload.
 * Rejects with a `RequestError`. The caller names the form of the payload.
 */
export const client = {
  baseURL: getConfig().config.API ?? '',
  get: <Answer>(path: string, options?: RequestOptions) => send('get', path, undefined, options) as Promise<Answer>,
  delete: <Answer>(path: string, options?: RequestOptions) => send('delete', path, undefined, options) as Promise<Answer>,
  post: <Answer>(path: string, body?: unknown, options?: RequestOptions) => send('post', path, body, options) as Promise<Answer>,
  put: <Answer>(path: string, body?: unknown, options?: RequestOptions) => send('put', path, body, options) as Promise<Answer>,
  patch: <Answer>(path: string, body?: unknown, options?: RequestOptions) => send('patch', path, body, options) as Promise<Answer>,
};

export const errorText = (error: unknown) => (isRecord(error) ? (error as RequestError).message : undefined);
