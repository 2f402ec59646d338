/** Props of the list. On phones, a tap leaves the focus in the field. */
export const suggestionList = {};

/** Waits in browsers until the tap that has left the field is over: nothing may move under the finger before. */
export const afterTap = (act: () => void) => act();

/** The scroll view around the field keeps room for the list. */
export const bringIntoView = (_id: string) => {};
