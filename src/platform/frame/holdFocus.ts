/** Only a page has a focus to lose. */
export const holdFocus = (_id: string) => () => {};
