/** What the request layer tells the app; the app decides what members see of it. */
interface RequestEvents {
  timedOut: (message: string) => void;
  serverDown: () => void;
  sessionExpired: (message: string) => void;
  /** A refusal that signs nobody out by itself. */
  sessionDoubted: () => void;
}

const nobody = () => {};

export const requestEvents: RequestEvents = { timedOut: nobody, serverDown: nobody, sessionExpired: nobody, sessionDoubted: nobody };

export const onRequestEvents = (listener: RequestEvents) => Object.assign(requestEvents, listener);
