declare module 'react-dom' {
  /** Draws at once what the function changes. */
  export const flushSync: (change: () => void) => void;
}
