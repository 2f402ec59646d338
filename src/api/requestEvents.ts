/** What the request layer tells the app; the app decides what members see of it. */
interface RequestEvents {
  timedOut: (message: string) => void;
  serverDown: () => void;
  sessionExpired: () => void;
}

const nobody = () => {};

export const requestEvents: RequestEvents = { timedOut: nobody, serverDown: nobody, sessionExpired: nobody };

export const onRequestEvents = (listener: RequestEvents) => Object.assign(requestEvents, listener);
