/** Of the list. A finger takes no focus away. */
export const suggestionList = {};

/** Does it once the tap that has taken the focus away has landed: until then nothing may move under it. */
export const afterTap = (act: () => void) => act();

/** The screen's scroll view keeps room below its fields. */
export const bringIntoView = (_id: string) => {};
