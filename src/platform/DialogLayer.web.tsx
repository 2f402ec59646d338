import { useEffect, useEffectEvent } from 'react';
import { Modal } from 'react-native';
import type { DialogLayerProps } from './DialogLayer';
import { closeByBackButton } from './openLayers';

/** Covers the whole page. */
export function DialogLayer({ title, onClose, fades, children }: DialogLayerProps) {
  const close = useEffectEvent(() => onClose?.());
  useEffect(() => closeByBackButton(() => close()), []);
  return (
    <Modal visible transparent aria-label={title} animationType={fades ? 'fade' : 'none'} onRequestClose={onClose}>
      {children}
    </Modal>
  );
}
