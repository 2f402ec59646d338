import * as Reports from '@sentry/react-native';

type Options = Parameters<typeof Reports.init>[0];
type Crumb = Parameters<NonNullable<Options['beforeBreadcrumb']>>[0];

const isTold = ({ category }: Crumb) => category === 'navigation' || category === 'auth';
/** An address may hold a password link, or the name that somebody looked for. */
const withoutAddresses = ({ data: _addresses, ...crumb }: Crumb) => crumb;

/** Else iOS notes the app's requests, for the reports that it writes after the app has ended. */
const ofSystem = { enableNetworkBreadcrumbs: false };

/** Reports hold nothing of what members do, no requests and no console lines. */
export function beginReports(dsn: string, release: string) {
  Reports.init({
    ...ofSystem,
    dsn,
    release,
    environment: 'production',
    enabled: true,
    debug: false,
    sendDefaultPii: false,
    beforeBreadcrumb: (crumb) => (isTold(crumb) ? withoutAddresses(crumb) : null),
    // The system's own notes only come with the report, so they are filtered here.
    beforeSend: ({ request: _page, breadcrumbs, ...event }) => ({ ...event, breadcrumbs: breadcrumbs?.filter(isTold).map(withoutAddresses) }),
  });
  return Reports;
}
