import { useEffectEvent, useLayoutEffect, useRef, useState, type SyntheticEvent } from 'react';
import { createPortal } from 'react-dom';
import type { DialogLayerProps } from './DialogLayer';
import { openOnTop } from './openOnTop';

/** React passes events on to what has opened the dialog, which may be a button. */
const keepInside = (event: SyntheticEvent) => event.stopPropagation();

export function DialogLayer({ title, onClose, fades, isMenu, children }: DialogLayerProps) {
  const layer = useRef<HTMLDialogElement>(null);
  // Noted now, since a field of the dialog takes the focus when it is drawn.
  const [opener] = useState(() => document.activeElement);
  const close = useEffectEvent(() => onClose?.());
  const open = useEffectEvent(() => {
    const dialog = layer.current;
    if (!dialog) return;
    if (fades) dialog.animate([{ opacity: 0 }, { opacity: 1 }], 200);
    return openOnTop(dialog, { covers: true, close: () => close(), opener, first: isMenu ? dialog.querySelector<HTMLElement>('[tabindex="0"]') : undefined });
  });
  useLayoutEffect(() => open(), []);

  return createPortal(
    <dialog
      ref={layer}
      aria-label={title}
      onClick={keepInside}
      className="fixed inset-0 m-0 flex h-full max-h-none w-full max-w-none flex-col overflow-clip bg-transparent backdrop:bg-transparent"
    >
      {children}
    </dialog>,
    document.body,
  );
}
