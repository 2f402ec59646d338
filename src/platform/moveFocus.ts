/** Only a page has a focus to lose. */
export const moveFocus = (_id: string) => () => {};
