/** Only a browser has the app open twice. */
export const followOtherTabs = () => {};
