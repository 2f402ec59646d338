import type { ReactNode } from 'react';
import { Text } from 'react-native';

/** An empty label is as high as a line, so that a form doesn't move when a message comes. */
export const ErrorLabel = ({ id, children }: { id?: string; children?: ReactNode }) => (
  <Text id={id} aria-live="polite" className="mb-1 mt-0.5 min-h-[18px] w-full px-3 font-regular text-xs text-error">
    {children}
  </Text>
);
