import { useEffect, useRef } from 'react';

/** For a file that opens late: the member may have tapped another one by then, or left the folder. */
export function useLastTap(folderId: string) {
  const last = useRef<object>(undefined);
  useEffect(
    () => () => {
      last.current = undefined;
    },
    [folderId],
  );
  return () => {
    const tap = {};
    last.current = tap;
    return () => last.current === tap;
  };
}
