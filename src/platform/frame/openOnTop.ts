import { oncePainted } from '@/platform/device/painted';
import { ignoreNextTap, twice } from '@/platform/press/ignoreNextTap.web';
import { takeKeyUp } from '@/platform/press/takeKeyUp';
import { closeByBackButton } from './openLayers';

const presses = ({ key, target }: KeyboardEvent) =>
  target instanceof HTMLElement && ((key === 'Enter' && !target.matches('textarea')) || (key === ' ' && !target.matches('input, textarea')));

/**
 * Lifts the dialog that is drawn already, but not yet above everything else. For that the browser works out the styles of the whole
 * page anew: whoever has tapped sees the dialog before.
 */
let waiting: (() => void) | undefined;

const openers = new WeakMap<Element, Element | null>();

/** A dialog that was opened from another one, now gone, leads back to where that came from. */
function focusOpener(opener: Element | null | undefined) {
  const from = opener?.isConnected === false && opener.closest('dialog');
  if (from) focusOpener(openers.get(from));
  else if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
}

interface Options {
  /** Asked to close by Escape or by the browser's back button. */
  close: () => void;
  /** Has the focus at first. Without it, that is a field which has taken it already, or the dialog itself. */
  first?: HTMLElement | null;
  /** Has the focus again afterwards. */
  opener?: Element | null;
  /** Lies over the whole page as it is. */
  covers?: boolean;
}

/** Lifts a dialog above everything else; nothing below can be reached. Returns what ends that. */
export function openOnTop(dialog: HTMLDialogElement, { close, first, opener = document.activeElement, covers }: Options) {
  waiting?.();
  const ending = new AbortController();
  const { signal } = ending;
  const openedAt = Date.now();
  const forgetLayer = closeByBackButton(close);

  const show = () => {
    const { activeElement } = document;
    const field = activeElement !== dialog && dialog.contains(activeElement) ? (activeElement as HTMLElement) : undefined;
    // Else the browser begins with the first control: a cross that closes, or a field that then counts as left.
    if (field) field.autofocus = true;
    else dialog.inert = true;
    // Else Safari gives it the focus back by itself, with the line for the keyboard also after a tap.
    if (!field && activeElement instanceof HTMLElement) activeElement.blur();
    dialog.showModal();
    dialog.inert = false;
    if (!field) (first ?? dialog).focus({ preventScroll: true });
  };
  const showSoon = () => {
    const showOnce = () => {
      if (waiting !== showOnce) return;
      waiting = undefined;
      show();
    };
    waiting = showOnce;
    oncePainted(showOnce);
    // A key is meant for the dialog, and pressed a second time for what has opened it.
    const press = (event: KeyboardEvent) => {
      if (waiting !== showOnce) return;
      showOnce();
      if (presses(event) && !dialog.contains(event.target as Node)) event.preventDefault();
    };
    document.addEventListener('keydown', press, { capture: true, signal });
    signal.addEventListener('abort', () => {
      if (waiting === showOnce) waiting = undefined;
    });
  };
  openers.set(dialog, opener);
  dialog.tabIndex = -1;
  if (covers && !document.querySelector('dialog[open]')) showSoon();
  else show();
  ignoreNextTap(dialog);

  // A held key belongs to what has opened the dialog, and so does the same key pressed twice.
  const skip = (event: KeyboardEvent) => {
    const isSecond = event.target === first && Date.now() - openedAt < twice;
    if (!presses(event) || !(event.repeat || isSecond)) return;
    event.preventDefault();
    event.stopPropagation();
  };
  const cancel = (event: Event) => {
    if (event.target !== dialog) return; // of a file picker
    event.preventDefault();
    takeKeyUp();
    close();
  };
  // A browser lets nobody refuse Escape twice; whoever opened the dialog decides whether it goes.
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
