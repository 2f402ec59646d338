import type { ComponentProps } from 'react';
import { ignoreNextTap } from '@/platform/press/ignoreNextTap';
import { IconButton } from './IconButton';

/** Removes an entry of a list. The second half of a double tap is ignored: the next entry has moved under the finger. */
export function RemoveButton({ onPress, ...rest }: ComponentProps<typeof IconButton>) {
  const remove = async () => {
    const answer = await onPress?.();
    ignoreNextTap();
    return answer;
  };
  return <IconButton {...rest} onPress={remove} />;
}
