/** Only a browser has the app open twice. */
export const followOtherTabs = () => {};

export const takeTurn = (_name: string) => ({ comes: Promise.resolve(), end: () => {} });
