import { useState } from 'react';

/** Switches a limit off and on again: then it is the number that was typed. 0 is none. */
export function useLimit(limit: number | string, usual: number | string, onChange: (limit: number | string) => void) {
  const [last, setLast] = useState(usual);
  return () => {
    if (limit !== 0) setLast(limit);
    onChange(limit === 0 ? last : 0);
  };
}
