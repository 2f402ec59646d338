import { createElement, useEffect } from 'react';
import { loadFonts } from '@/platform/device/fonts';
import { ErrorBoundary } from '@/ui/frame/ErrorBoundary';
import { FallbackScreen } from './FallbackScreen';

/** Loaded while it is drawn, so that the fallback screen also answers a failure of the store itself. */
// eslint-disable-next-line @typescript-eslint/no-require-imports
const LoadedApp = () => createElement((require('./AppProviders') as typeof import('./AppProviders')).AppProviders);

export function App() {
  useEffect(loadFonts, []);
  return (
    <ErrorBoundary fallback={() => <FallbackScreen />}>
      <LoadedApp />
    </ErrorBoundary>
  );
}
