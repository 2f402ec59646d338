import type * as Reports from '@sentry/react-native';

type Context = Record<string, string> | null;

let reports: typeof Reports | undefined;
/** Contexts that are set before the reports have loaded. */
const contexts = new Map<string, Context>();

/** Called only for editions that report crashes. */
export async function startCrashReports(dsn: string, release: string) {
  reports = (await import('./crashReports')).beginReports(dsn, release);
  contexts.forEach((context, name) => reports?.setContext(name, context));
}

/** Whether an error is a fault of the app or the platform, not a refusal. Thunks pass it on as a plain record with a stack. */
export function isFault(error: unknown): error is Error {
  return typeof error === 'object' && error !== null && 'stack' in error;
}

/** Reports a fault. Of a refused request, whose text is the member's, it reports only that it happened. */
export function captureException(error: unknown) {
  const fault = isFault(error) ? error : new Error('A request failed');
  reports?.captureException(fault instanceof Error ? fault : Object.assign(new Error(), fault));
}

export function setCrashContext(name: string, context: Context) {
  contexts.set(name, context);
  reports?.setContext(name, context);
}

/** Later reports don't name a member who has signed out. */
export function forgetMember() {
  setCrashContext('info', null);
  reports?.getIsolationScope().clearBreadcrumbs();
}

export function leaveBreadcrumb(category: 'auth', text: string) {
  reports?.addBreadcrumb({ category, message: text });
}
