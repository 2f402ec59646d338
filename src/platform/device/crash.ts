import type * as Reports from '@sentry/react-native';

type Context = Record<string, string> | null;

let reports: typeof Reports | undefined;
/** The launch names them before the reports are there. */
const contexts = new Map<string, Context>();

/** Loaded only by the editions that report crashes. */
export async function startCrashReports(dsn: string, release: string) {
  reports = (await import('./crashReports')).beginReports(dsn, release);
  contexts.forEach((context, name) => reports?.setContext(name, context));
}

/** No refusal, but a failure of our own or of the platform. Thunks hand it on as a plain record, which still has its stack. */
export function isFault(error: unknown): error is Error {
  return typeof error === 'object' && error !== null && 'stack' in error;
}

/** A refused request is a plain record with a text for the member: only that it happened is reported. */
export function captureException(error: unknown) {
  const fault = isFault(error) ? error : new Error('A request failed');
  reports?.captureException(fault instanceof Error ? fault : Object.assign(new Error(), fault));
}

export function setCrashContext(name: string, context: Context) {
  contexts.set(name, context);
  reports?.setContext(name, context);
}

/** Later reports name nobody who has left. */
export function forgetMember() {
  setCrashContext('info', null);
  reports?.getIsolationScope().clearBreadcrumbs();
}

export function leaveBreadcrumb(category: 'auth', text: string) {
  reports?.addBreadcrumb({ category, message: text });
}
