import { useEffect, useRef } from 'react';

/** Tells whoever waits for an answer whether what asked is still drawn: `const isThere = useIsThere(); … if (isThere()) leave();` */
export function useIsThere() {
  const isThere = useRef(false);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);
  return () => isThere.current;
}
