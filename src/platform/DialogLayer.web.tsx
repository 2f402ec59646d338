import { Modal } from 'react-native';
import type { DialogLayerProps } from './DialogLayer';

/** Covers the whole page. */
export const DialogLayer = ({ title, onEscape, fades, children }: DialogLayerProps) => (
  <Modal visible transparent aria-label={title} animationType={fades ? 'fade' : 'none'} onRequestClose={onEscape}>
    {children}
  </Modal>
);
