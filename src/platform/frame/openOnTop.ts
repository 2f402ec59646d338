import { ignoreNextTap, twice } from '@/platform/press/ignoreNextTap.web';
import { takeKeyUp } from '@/platform/press/takeKeyUp';
import { closeByBackButton } from './openLayers';

const presses = ({ key, target }: KeyboardEvent) =>
  target instanceof HTMLElement && ((key === 'Enter' && !target.matches('textarea')) || (key === ' ' && !target.matches('input, textarea')));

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
}

/** Lifts a dialog above everything else; nothing below can be reached. Returns what ends that. */
export function openOnTop(dialog: HTMLDialogElement, { close, first, opener = document.activeElement }: Options) {
  const ending = new AbortController();
  const { signal } = ending;
  const openedAt = Date.now();
  const forgetLayer = closeByBackButton(close);
  const field = dialog.contains(document.activeElement) ? (document.activeElement as HTMLElement) : undefined;

  const show = () => {
    // Else the browser begins with the first control: a cross that closes, or a field that then counts as left.
    if (field) field.autofocus = true;
    else dialog.inert = true;
    dialog.showModal();
    dialog.inert = false;
    if (!field) (first ?? dialog).focus({ preventScroll: true });
  };
  openers.set(dialog, opener);
  dialog.tabIndex = -1;
  show();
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
    ignoreNextTap(Array.from(document.querySelectorAll<HTMLElement>('dialog[open]')).at(-1) ?? document.body);
    queueMicrotask(() => focusOpener(opener));
  };
}
