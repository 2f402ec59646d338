import { useIsFocused } from '@react-navigation/native';
import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useRef, useState } from 'react';
import { Pressable, type GestureResponderEvent } from 'react-native';
import { covers } from '@/platform/frame/covers';

export interface VideoSurfaceProps {
  address: string;
  /** Opens the full screen once the video can be played. */
  opensFullScreen: boolean;
  onReady: () => void;
  onFail: () => void;
}

/** The height of the player's controls, at its lower edge. */
const controls = 56;

export function NativeVideo({ address, opensFullScreen, onReady, onFail }: VideoSurfaceProps) {
  const view = useRef<VideoView>(null);
  const height = useRef(0);
  const player = useVideoPlayer(address, (made) => made.play());
  const isOpen = useIsFocused();
  useEffect(() => {
    if (!isOpen) player.pause();
  }, [isOpen, player]);

  const openFullScreen = () => void view.current?.enterFullscreen();
  const [leaveFullScreen] = useState(() => () => void view.current?.exitFullscreen());
  useEffect(() => () => void covers.delete(leaveFullScreen), [leaveFullScreen]);

  const wasReady = useRef(false); // the player is ready again after each pause by a slow network
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') onFail();
    if (status !== 'readyToPlay' || wasReady.current) return;
    wasReady.current = true;
    onReady();
    if (opensFullScreen) openFullScreen();
  });
  const press = ({ nativeEvent }: GestureResponderEvent) => {
    if (nativeEvent.locationY < height.current - controls) openFullScreen();
  };

  return (
    <Pressable accessible={false} onPress={press} onLayout={({ nativeEvent }) => (height.current = nativeEvent.layout.height)} style={{ flex: 1 }}>
      <VideoView
        ref={view}
        player={player}
        contentFit="contain"
        nativeControls
        onFullscreenEnter={() => covers.add(leaveFullScreen)}
        onFullscreenExit={() => covers.delete(leaveFullScreen)}
        style={{ flex: 1 }}
      />
    </Pressable>
  );
}
