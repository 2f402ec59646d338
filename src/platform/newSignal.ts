/** Tells all listeners that something has changed: `useSyncExternalStore(signal.subscribe, read)`. */
export function newSignal() {
  const listeners = new Set<() => void>();
  return {
    tell: () => listeners.forEach((listener) => listener()),
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
