export interface History {
  canGoBack: () => boolean;
  goBack: () => void;
  /** Calls the listener after every navigation. */
  onChange: (listener: () => void) => void;
}

/** The phone's own way back is part of the navigators. */
export const followBackButton = (_history: History) => {};
