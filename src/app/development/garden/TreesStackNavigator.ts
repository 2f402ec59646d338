import { lazyScreen } from '@/ui/frame/lazyScreen';
import { stackOf } from '@/ui/frame/stackOf';

/** The example of a stack: a list, and a screen for each of its records. */
export const TreesStackNavigator = stackOf<'Trees'>({
  Trees: {
    screen: lazyScreen(async () => (await import('./TreesScreen')).TreesScreen),
    title: () => 'Bäume',
  },
  Tree: {
    screen: lazyScreen(async () => (await import('./TreeScreen')).TreeScreen),
    title: () => 'Baum',
    hasArrow: true,
  },
});
