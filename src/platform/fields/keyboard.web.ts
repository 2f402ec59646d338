/** Only a touch screen shows a keyboard that covers something; it stands while a text field has the focus. */
export const keyboardIsOpen = () =>
  matchMedia('(pointer: coarse)').matches && Boolean(document.activeElement?.matches('input, textarea, [contenteditable="true"]'));
