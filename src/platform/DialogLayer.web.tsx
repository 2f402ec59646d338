import { useEffect, useEffectEvent, useState } from 'react';
import { Modal } from 'react-native';
import type { DialogLayerProps } from './DialogLayer';
import { closeByBackButton } from './openLayers';

/** A field of the dialog may take the focus at once: too early for Modal to see what had it before. */
function useFocusBack() {
  const [opener] = useState(() => document.activeElement);
  useEffect(
    () => () => {
      if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    },
    [opener],
  );
}

/** The second tap of a double tap is meant for the dialog, not for what it uncovers. */
function catchNextTap() {
  const shield = document.createElement('div');
  Object.assign(shield.style, { position: 'fixed', inset: 0, zIndex: 10000 });
  document.body.append(shield);
  setTimeout(() => shield.remove(), 300);
}

/** Covers the whole page. */
export function DialogLayer({ title, onClose, fades, children }: DialogLayerProps) {
  useFocusBack();
  useEffect(() => {
    catchNextTap();
    return catchNextTap;
  }, []);
  const close = useEffectEvent(() => onClose?.());
  useEffect(() => closeByBackButton(() => close()), []);
  return (
    <Modal visible transparent aria-label={title} animationType={fades ? 'fade' : 'none'} onRequestClose={onClose}>
      {children}
    </Modal>
  );
}
