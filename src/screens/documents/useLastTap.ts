import { useEffect, useRef } from 'react';

/** A file opens some time after its tap. By then the member may have tapped another one, or left the folder. */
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
