function ownStorage() {
  try {
    return window.sessionStorage;
  } catch {
    return undefined; // the browser stores nothing for this page
  }
}
const tab = ownStorage();

/** A browser may be shared: a tab's drafts end with the tab. */
export const draftStore = {
  set: (key: string, text: string) => tab?.setItem(key, text),
  getString: (key: string) => tab?.getItem(key) ?? undefined,
  remove: (key: string) => tab?.removeItem(key),
  getAllKeys: () => Object.keys(tab ?? {}),
};
