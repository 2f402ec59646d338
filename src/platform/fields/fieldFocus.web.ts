import type { MouseEvent } from 'react';
import type { TextInput } from 'react-native';

/** For buttons beside a field: a tap leaves the focus in the field, and the keyboard open. */
export const leavesFocus = { onMouseDown: (event: MouseEvent) => event.preventDefault() };

/** For text fields: react-native-web would leave them at Enter. On touch screens that puts the keyboard away, as on phones. */
export const keepsFocus = matchMedia('(pointer: coarse)').matches ? {} : { blurOnSubmit: false };

/** After a press by a key, the focus returns to the field. */
export function focusAfterKey(field: TextInput | null) {
  if (document.activeElement?.matches('[role="button"]')) field?.focus();
}

/** Browsers put the cursor before a text that stood there first. */
export function focusAtEnd(field: TextInput | null) {
  field?.focus();
  if (field instanceof HTMLTextAreaElement) field.setSelectionRange(field.value.length, field.value.length);
}
