import { storage } from '@/platform/storage/storage';

/**
 * All tabs share one session: when a member signs in or out in another tab, this one starts anew. So does a page that the browser's
 * back button shows as it was left, since it has missed what happened meanwhile.
 */
export function followOtherTabs() {
  window.addEventListener('storage', ({ key }) => {
    if (key?.endsWith('\\token')) window.location.reload();
  });
  let left: string | undefined;
  window.addEventListener('pagehide', () => (left = storage.getString('token')));
  window.addEventListener('pageshow', ({ persisted }) => {
    if (persisted && left !== storage.getString('token')) window.location.reload();
  });
}

/**
 * Only one tab at a time has the turn of this `name`: from when it `comes` until `end` is called, or the tab closes. The next turn
 * comes a moment later, when that tab can read what was stored meanwhile. Old browsers have no turns.
 */
export function takeTurn(name: string) {
  let end = () => {};
  const isOver = new Promise<void>((resolve) => (end = resolve));
  const comes = new Promise<void>((begin) => {
    if (!('locks' in navigator)) return begin();
    const hold = () => {
      begin();
      return isOver;
    };
    navigator.locks.request(name, hold).catch(begin); // the browser stores nothing for this page
  });
  return { comes, end: () => void setTimeout(end, 1000) };
}
