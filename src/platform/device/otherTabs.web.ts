import { storage } from '@/platform/storage/storage';

/**
 * Tabs share one session: where another one signs in or out, this one starts anew, with nothing left of the last member. So does
 * a page that the browser's way back shows as it was left: it has heard nothing meanwhile.
 */
export function followOtherTabs() {
  window.addEventListener('storage', ({ key, oldValue, newValue }) => {
    if (key?.endsWith('\\token') && oldValue !== newValue) window.location.reload();
  });
  let left: string | undefined;
  window.addEventListener('pagehide', () => (left = storage.getString('token')));
  window.addEventListener('pageshow', ({ persisted }) => {
    if (persisted && left !== storage.getString('token')) window.location.reload();
  });
}

/** What goes by this name is done in one tab at a time: when the turn `comes`, until its `end` or the tab's. Old browsers have no turns. */
export function takeTurn(name: string) {
  const waiting = new AbortController();
  let end = () => waiting.abort();
  const comes = new Promise<void>((begin) => {
    if (!('locks' in navigator)) return begin();
    const hold = () => {
      begin();
      return new Promise<void>((release) => (end = release));
    };
    navigator.locks.request(name, { signal: waiting.signal }, hold).catch(() => {}); // called off
  });
  return { comes, end: () => end() };
}
