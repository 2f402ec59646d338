import type * as Reports from '@sentry/react-native';

let reports: typeof Reports | undefined;
/** Kept, since it may be there before the reports have loaded. */
let info: Record<string, string> | null = null;

/** Called only for editions that report crashes. */
export async function startCrashReports(dsn: string, release: string) {
  reports = (await import('./crashReports')).beginReports(dsn, release);
  reports.setContext('info', info);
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

export function setCrashContext(newest: typeof info) {
  info = newest;
  reports?.setContext('info', info);
}

/** Later reports don't name a member who has signed out. */
export function forgetMember() {
  setCrashContext(null);
  reports?.getIsolationScope().clearBreadcrumbs();
}

export function leaveBreadcrumb(category: 'auth', text: string) {
  reports?.addBreadcrumb({ category, message: text });
}
