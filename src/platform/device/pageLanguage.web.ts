/** For the voice of screen readers, and for hyphens. */
export function setPageLanguage(code: string) {
  document.documentElement.lang = code;
}
