/** An app has no page. */
export function setPageLanguage(_code: string) {}
