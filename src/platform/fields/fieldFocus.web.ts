import type { MouseEvent } from 'react';
import type { TextInput } from 'react-native';

/** For buttons beside a field: a tap leaves the focus in it, and so the phone's keyboard open. */
export const leavesFocus = { onMouseDown: (event: MouseEvent) => event.preventDefault() };

/** Whoever has pressed such a button by a key goes on in the field. */
export function focusAfterKey(field: TextInput | null) {
  if (document.activeElement?.matches('[role="button"]')) field?.focus();
}
