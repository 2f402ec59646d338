import { useEffect, useRef } from 'react';

/** For a late answer: is what asked for it still on the screen? `const isThere = useIsThere(); … if (isThere()) leave();` */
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
