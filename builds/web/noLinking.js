// Takes the place of the navigation's own way to follow the page's address: the app does that itself.
const nothing = { then: (take) => take() };
export const useLinking = () => ({ getInitialState: () => nothing });
