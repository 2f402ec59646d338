import { accountRoutes } from './routes/account';
import { settingsRoutes } from './routes/settings';
import type { Route } from './server/router';

/** Everything below `/api`. A capability adds the line of its family. */
export const routes: Route[] = [
  ...accountRoutes,
  ...settingsRoutes,
];
