/** Only touch screens have a keyboard that covers the page. It is open while a text field has the focus. */
export const keyboardIsOpen = () =>
  matchMedia('(pointer: coarse)').matches && Boolean(document.activeElement?.matches('input, textarea, [contenteditable="true"]'));
