/** Tabs share one session: where another one signs in or out, this one starts anew, with nothing left of the last member. */
export function followOtherTabs() {
  window.addEventListener('storage', ({ key, oldValue, newValue }) => {
    if (key?.endsWith('\\token') && oldValue !== newValue) window.location.reload();
  });
}
