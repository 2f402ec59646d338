/*
 * Lays a dark dialog over the screen around any viewer, with three ways out that share one
 * handler: the dialog's own closing, a tap beside the viewer and the close button.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { config } from '@/platform/config';
import { DialogLayer } from '@/platform/frame/DialogLayer';
import { ErrorBoundary } from '@/ui/frame/ErrorBoundary';
import { failure } from '@/ui/frame/failure';
import { CloseViewer } from './CloseViewer';

interface Props {
  name?: string;
  showModal: boolean;
  modalHandler: () => void;
  /** The viewer. A tap beside it closes the frame. */
  children: ReactNode;
}

export function FileViewerFrame({ name, showModal, modalHandler: close, children }: Props) {
  // The viewer is unmounted while the frame is closed, so its state starts afresh at the next
  // opening.
  if (!showModal) return null;
  // The backdrop comes first and thus lies beneath the rest. The box around the viewer takes no
  // touches itself, which lets a tap beside the content reach the backdrop. The close button
  // stands outside the error boundary, so it remains when the viewer fails.
  return (
    <DialogLayer title={name || config.APP_FULL_NAME} fades onClose={close}>
      <View accessibilityViewIsModal className="flex-1 bg-black/90">
        <Pressable accessible={false} tabIndex={-1} className="absolute inset-0 web:cursor-default" onPress={close} />
        <View className="pointer-events-box-none flex-1 justify-center"><ErrorBoundary fallback={failure}>{children}</ErrorBoundary></View>
        <CloseViewer onPress={close} />
      </View>
    </DialogLayer>
  );
}
