import type * as Reports from '@sentry/react-native';

type Context = Record<string, string> | null;

let reports: typeof Reports | undefined;
/** The launch names them before the reports are there. */
const contexts = new Map<string, Context>();

/** Loaded only by the editions that report crashes. Members' doings, requests and console lines stay out. */
export async function startCrashReports(dsn: string, release: string) {
  reports = await import('@sentry/react-native');
  reports.init({
    dsn,
    release,
    environment: 'production',
    enabled: true,
    debug: false,
    sendDefaultPii: false,
    // The address of a page may hold a password link: neither the report nor its breadcrumbs carry it.
    beforeBreadcrumb: ({ data: _addresses, ...crumb }) => (crumb.category === 'navigation' || crumb.category === 'auth' ? crumb : null),
    beforeSend: ({ request: _page, ...event }) => event,
  });
  contexts.forEach((context, name) => reports?.setContext(name, context));
}

/** No refusal, but a failure of our own or of the platform. Thunks hand it on as a plain record, which still has its stack. */
export const isFault = (error: unknown): error is Error => typeof error === 'object' && error !== null && 'stack' in error;

/** A refused request is a plain record with a text for the member: only that it happened is reported. */
export const captureException = (error: unknown) => {
  const fault = isFault(error) ? error : new Error('A request failed');
  reports?.captureException(fault instanceof Error ? fault : Object.assign(new Error(), fault));
};

export function setCrashContext(name: string, context: Context) {
  contexts.set(name, context);
  reports?.setContext(name, context);
}

/** Later reports name nobody who has left. */
export function forgetMember() {
  setCrashContext('info', null);
  reports?.getIsolationScope().clearBreadcrumbs();
}

export const leaveBreadcrumb = (category: 'auth', text: string) => reports?.addBreadcrumb({ category, message: text });
