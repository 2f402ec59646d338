import { storage } from '@/platform/storage/storage';

/**
 * Tabs share one session: where another one signs in or out, this one starts anew, with nothing left of the last member. So does
 * a page that the browser's way back shows as it was left: it has heard nothing meanwhile.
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
 * What goes by this name is done in one tab at a time: when the turn `comes`, until its `end` or the tab's. The next one comes a
 * moment later, when what was stored meanwhile has reached its tab. Old browsers have no turns.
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
