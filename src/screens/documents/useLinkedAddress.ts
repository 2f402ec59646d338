import { useState } from 'react';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { linkedAddress } from './linkedAddress';

/** A link opens its document once, though the route remembers it. */
const closed = new WeakSet<object>();

/** The document that a link has led to, until it is closed. */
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
