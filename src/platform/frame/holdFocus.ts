/** Only browsers have a focus to hold. */
export const holdFocus = (_id: string) => () => {};
