import type { ComponentProps } from 'react';
import { ignoreNextTap } from '@/platform/press/ignoreNextTap';
import { IconButton } from './IconButton';

/** Takes an entry out of its list. The next one moves up into its place, where the second half of a double tap would take it out too. */
export function RemoveButton({ onPress, ...rest }: ComponentProps<typeof IconButton>) {
  const remove = async () => {
    const answer = await onPress?.();
    ignoreNextTap();
    return answer;
  };
  return <IconButton {...rest} onPress={remove} />;
}
