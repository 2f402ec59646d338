/*
 * Answers /config with the association's settings as they stand.
 */
import { open } from '../server/router';

export const settingsRoutes = [open.get('/config', ({ data }) => data.settings)];
