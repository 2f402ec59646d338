/** The request layer reports these. The app decides what members see of them. */
interface RequestEvents {
  timedOut: (message: string) => void;
  serverDown: () => void;
  sessionExpired: (message: string) => void;
  /** The server has doubted the session, which may still be valid. */
  sessionDoubted: () => void;
}

const nobody = () => {};

export const requestEvents: RequestEvents = { timedOut: nobody, serverDown: nobody, sessionExpired: nobody, sessionDoubted: nobody };

export const onRequestEvents = (listener: RequestEvents) => Object.assign(requestEvents, listener);
