import { createContext, useContext } from 'react';
import type { InnerName, RouteName, Routes } from '@/navigation/Routes';
import type { Screens } from './ListedScreen';

interface Offer {
  /** The screens that members have. */
  all: Screens;
  /** The screens that the signed-in member or guest has. */
  own: Screens;
}

export const AppScreens = createContext<Offer>({ all: {}, own: {} });

/** `screens` is missing for a screen without others in it. */
function isThere(screens: Screens | undefined, [name, ...inner]: string[]): boolean {
  if (!screens || name === undefined) return true;
  const entry = screens[name];
  return entry !== undefined && isThere(entry.screens ?? entry.screen.screens, inner);
}

/**
 * Whether this member or guest has a screen. What leads to a missing one can't be pressed:
 * `const canOpen = useCanOpen(); … disabled={!canOpen('Details', 'Report')}`.
 */
export function useCanOpen({ tellsGuests = false } = {}) {
  const { all, own } = useContext(AppScreens); // With `use`, the React compiler would skip this hook, and return a new function each time.
  return <Name extends RouteName>(route: Name, ...inner: [screen?: InnerName<Routes[Name]>, deeper?: string]) =>
    isThere(tellsGuests ? all : own, [route, ...inner.filter((name) => name !== undefined)]);
}
