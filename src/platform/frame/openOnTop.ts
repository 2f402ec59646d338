import { oncePainted } from '@/platform/device/painted';
import { ignoreNextTap, twice } from '@/platform/press/ignoreNextTap.web';
import { takeBackButton } from './backButton.web';

const presses = ({ key, target }: KeyboardEvent) =>
  target instanceof HTMLElement && ((key === 'Enter' && !target.matches('textarea')) || (key === ' ' && !target.matches('input, textarea')));

/** A dialog closes when Escape is released. Whoever has handled the key press takes its release, too. */
const takeKeyUp = () =>
  window.addEventListener('keyup', (event) => event.key === 'Escape' && event.stopImmediatePropagation(), { capture: true, once: true });

/**
 * Puts the last dialog above everything else, if it is only drawn so far. That has the browser work out the styles of the whole page, so
 * the member sees the dialog first.
 */
let waiting: (() => void) | undefined;

const openers = new WeakMap<Element, Element | null>();

/** If the opener was in a dialog that is gone, the focus returns to what had opened that one. */
function focusOpener(opener: Element | null | undefined) {
  const from = opener?.isConnected === false && opener.closest('dialog');
  if (from) focusOpener(openers.get(from));
  else if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
}

interface Options {
  /** Called by Escape and by the browser's back button. */
  close: () => void;
  /** Gets the focus first. By default a field that has it already, or the dialog. */
  first?: HTMLElement | null;
  /** Gets the focus back afterwards. */
  opener?: Element | null;
  covers?: boolean;
}

/** Puts a dialog above everything else on the page. The returned function ends that. */
export function openOnTop(dialog: HTMLDialogElement, { close, first, opener = document.activeElement, covers }: Options) {
  waiting?.();
  const ending = new AbortController();
  const { signal } = ending;
  const openedAt = Date.now();
  const forgetLayer = takeBackButton(close);

  const show = () => {
    const { activeElement } = document;
    const field = activeElement !== dialog && dialog.contains(activeElement) ? (activeElement as HTMLElement) : undefined;
    // Otherwise the browser focuses the first control: a close icon, or a field that then counts as left.
    if (field) {
      field.autofocus = true;
      return dialog.showModal();
    }
    dialog.inert = true;
    // Otherwise Safari returns the focus itself, with the outline for keyboards even after a tap.
    if (activeElement instanceof HTMLElement) activeElement.blur();
    dialog.showModal();
    dialog.inert = false;
    (first ?? dialog).focus({ preventScroll: true });
  };
  const showSoon = () => {
    const stopWaiting = () => {
      callOff();
      document.removeEventListener('keydown', press, true);
      waiting = undefined;
    };
    const showNow = () => {
      stopWaiting();
      show();
    };
    // A key that comes before the dialog is shown belongs to it, or is the repeated one that has opened it.
    const press = (event: KeyboardEvent) => {
      showNow();
      if (presses(event) && !dialog.contains(event.target as Node)) event.preventDefault();
    };
    const callOff = oncePainted(showNow);
    document.addEventListener('keydown', press, true);
    signal.addEventListener('abort', stopWaiting);
    waiting = showNow;
  };
  openers.set(dialog, opener);
  dialog.tabIndex = -1;
  if (covers && !document.querySelector('dialog[open]')) showSoon();
  else show();
  ignoreNextTap(dialog);

  // A held or repeated key still belongs to what has opened the dialog.
  const skip = (event: KeyboardEvent) => {
    const isSecond = event.target === first && Date.now() - openedAt < twice;
    if (!presses(event) || !(event.repeat || isSecond)) return;
    event.preventDefault();
    event.stopPropagation();
  };
  const cancel = (event: Event) => {
    if (event.target !== dialog) return; // a file picker within it was closed
    event.preventDefault();
    takeKeyUp();
    close();
  };
  // Browsers let a page refuse Escape only once. The parent decides whether the dialog closes.
  const insist = () => {
    show();
    close();
  };
  dialog.addEventListener('keydown', skip, { capture: true, signal });
  dialog.addEventListener('cancel', cancel, { signal });
  dialog.addEventListener('close', insist, { signal });

  return () => {
    ending.abort();
    forgetLayer();
    dialog.close();
    ignoreNextTap();
    queueMicrotask(() => {
      waiting?.(); // the next dialog keeps the focus
      focusOpener(opener);
    });
  };
}
