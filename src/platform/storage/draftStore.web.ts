function ownStorage() {
  try {
    return window.sessionStorage;
  } catch {
    return undefined; // the browser keeps nothing for this page
  }
}
const tab = ownStorage();

/** A browser may be anybody's: what is being written ends with its tab, and each tab has its own. */
export const draftStore = {
  set: (key: string, text: string) => tab?.setItem(key, text),
  getString: (key: string) => tab?.getItem(key) ?? undefined,
  remove: (key: string) => tab?.removeItem(key),
  getAllKeys: () => Object.keys(tab ?? {}),
};
