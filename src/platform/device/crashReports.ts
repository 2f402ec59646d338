import * as Reports from '@sentry/react-native';

type Options = Parameters<typeof Reports.init>[0];
type Crumb = Parameters<NonNullable<Options['beforeBreadcrumb']>>[0];

const isTold = ({ category }: Crumb) => category === 'navigation' || category === 'auth';
/** The address of a page or request may hold a password link, or whom somebody looked for. */
const withoutAddresses = ({ data: _addresses, ...crumb }: Crumb) => crumb;

/** iOS notes the app's requests by itself. This is for the reports that it writes when the app has ended. */
const ofSystem = { enableNetworkBreadcrumbs: false };

/** Members' doings, requests and console lines stay out. */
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
    // What the system has noted comes with the report alone.
    beforeSend: ({ request: _page, breadcrumbs, ...event }) => ({ ...event, breadcrumbs: breadcrumbs?.filter(isTold).map(withoutAddresses) }),
  });
  return Reports;
}
