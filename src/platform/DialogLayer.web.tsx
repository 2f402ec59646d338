import { useEffect, useEffectEvent } from 'react';
import { Modal } from 'react-native';
import type { DialogLayerProps } from './DialogLayer';
import { closeByBackButton } from './openLayers';

/** Covers the whole page. */
export function DialogLayer({ title, onBackKey, onEscape, fades, children }: DialogLayerProps) {
  const goBack = useEffectEvent(() => onBackKey?.());
  const closes = onBackKey !== undefined;
  useEffect(() => (closes ? closeByBackButton(() => goBack()) : undefined), [closes]);
  return (
    <Modal visible transparent aria-label={title} animationType={fades ? 'fade' : 'none'} onRequestClose={onEscape}>
      {children}
    </Modal>
  );
}
