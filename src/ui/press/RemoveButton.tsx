import type { ComponentProps } from 'react';
import { theme } from '@/platform/config';
import { ignoreNextTap } from '@/platform/press/ignoreNextTap';
import { useSpokenNames } from '@/texts/spokenNames';
import { IconButton } from './IconButton';

interface Props extends Partial<Omit<ComponentProps<typeof IconButton>, 'label'>> {
  /** The name of the entry, for screen readers. */
  of: string;
}

/** Removes an entry of a list. The second half of a double tap is ignored: the next entry has moved under the finger. */
export function RemoveButton({ of, onPress, ...look }: Props) {
  const spoken = useSpokenNames();
  const remove = async () => {
    const answer = await onPress?.();
    ignoreNextTap();
    return answer;
  };
  return <IconButton icon="trash-can-outline" color={theme.ERROR_PRIMARY} {...look} label={`${spoken('remove')}: ${of}`} onPress={remove} />;
}
