/** Screen readers pronounce by it, and the browser hyphenates. */
export function setPageLanguage(code: string) {
  document.documentElement.lang = code;
}
