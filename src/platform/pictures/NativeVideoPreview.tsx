import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { StyleSheet } from 'react-native';

export interface VideoPreviewProps {
  address: string;
  onLoad?: (seconds: number) => void;
}

export function NativeVideoPreview({ address, onLoad }: VideoPreviewProps) {
  const player = useVideoPlayer(address);
  useEventListener(player, 'sourceLoad', ({ duration }) => onLoad?.(duration));
  return <VideoView player={player} nativeControls={false} contentFit="cover" style={StyleSheet.absoluteFill} />;
}
