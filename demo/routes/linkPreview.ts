/*
 * Answers a link preview request from a small table keyed by path, and with the bare host name for
 * a path that has no entry.
 */
import { get } from '../server/router';
import { storedFiles } from '../server/storedFiles';

const pages: Record<string, { title: string; description: string; image?: string }> = {
  '/foerderung': {
    title: 'Förderung für Entsiegelung',
    description: 'Bis zu 60 Prozent Zuschuss für Höfe, Schulen und Parkplätze. Antrag, Fristen und Beispiele.',
    image: `${storedFiles}/feeds/thumb/park.webp`,
  },
};

export const linkPreviewRoutes = [
  get('/link-preview', ({ query }) => {
    const { hostname, pathname } = new URL(query.target ?? '');
    // The host plays no part in the lookup.
    return pages[pathname] ?? { title: hostname };
  }),
];
