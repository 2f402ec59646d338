/*
 * Describes the garden's tabs, their titles and their lazily loaded screens. Greenhouse waits for
 * a promise that never settles, so it shows a tab that stays loading.
 */
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { stackOf } from '@/ui/frame/stackOf';
import type { TabsOf } from '@/ui/frame/TopTabs';

/**
 * The pages share one module; repeated calls of import() give the same loaded module.
 */
const load = () => import('./GardenPages');

/** The example of tabs. One of them holds a stack. */
export const gardenTabs = {
  Pond: { title: () => 'Teich', screen: lazyScreen(async () => (await load()).Pond) },
  BedStack: {
    title: () => 'Beete',
    badge: () => 3,
    screen: stackOf<'Garden', 'BedStack'>({
      Beds: { screen: lazyScreen(async () => (await load()).Beds) },
      Bed: { screen: lazyScreen(async () => (await load()).Bed) },
    }),
  },
  Meadow: { title: () => 'Blumenwiese', screen: lazyScreen(async () => (await load()).Meadow) },
  Hedge: { title: () => 'Vogelschutzhecke', screen: lazyScreen(async () => (await load()).Meadow) },
  Greenhouse: { title: () => 'Kommt noch', screen: lazyScreen(() => new Promise(() => {})) },
} satisfies TabsOf<'Garden'>;
