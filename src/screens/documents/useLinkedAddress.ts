import { useState } from 'react';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { linkedAddress } from './linkedAddress';

/** The links whose document was closed. The route still remembers them. */
const closed = new WeakSet<object>();

export function useLinkedAddress() {
  const link = useRouteParams<'Documents'>();
  const [last, setLast] = useState<object>();
  const isOpen = link && link !== last && !closed.has(link);
  const close = () => {
    if (link) closed.add(link);
    setLast(link);
  };
  return { address: isOpen ? linkedAddress(link.preopenedUri ?? '') : undefined, close };
}
