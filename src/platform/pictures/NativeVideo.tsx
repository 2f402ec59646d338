import { useIsFocused } from '@react-navigation/native';
import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useRef } from 'react';
import { Pressable, type GestureResponderEvent } from 'react-native';

export interface VideoSurfaceProps {
  address: string;
  /** As soon as it can be played. */
  opensFullScreen: boolean;
  onReady: () => void;
  onFail: () => void;
}

/** Along its lower edge the player has its controls. */
const controls = 56;

export function NativeVideo({ address, opensFullScreen, onReady, onFail }: VideoSurfaceProps) {
  const view = useRef<VideoView>(null);
  const height = useRef(0);
  const player = useVideoPlayer(address, (made) => made.play());
  const isOpen = useIsFocused();
  const isFullScreen = useRef(false);
  useEffect(() => {
    if (isOpen) return;
    player.pause();
    if (isFullScreen.current) void view.current?.exitFullscreen(); // it would cover what a push has led to
  }, [isOpen, player]);

  const openFullScreen = () => void view.current?.enterFullscreen();

  const wasReady = useRef(false); // it is ready again after each pause in which the network was too slow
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
        onFullscreenEnter={() => (isFullScreen.current = true)}
        onFullscreenExit={() => (isFullScreen.current = false)}
        style={{ flex: 1 }}
      />
    </Pressable>
  );
}
