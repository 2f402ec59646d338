import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef, type MouseEvent } from 'react';
import type { VideoSurfaceProps } from './NativeVideo';

/** The height of the player's controls, at its lower edge. */
const controls = 72;

/** iPhones can show only videos on the full screen, by a function of their own. */
interface Video extends HTMLVideoElement {
  webkitEnterFullscreen?: () => void;
}

export function VideoSurface({ address, opensFullScreen, onReady, onFail }: VideoSurfaceProps) {
  const video = useRef<Video>(null);

  // Within the tap: later, the browser would allow no sound.
  useLayoutEffect(() => void video.current?.play().catch(() => {}), []);

  const isOpen = useIsFocused();
  useEffect(() => {
    if (!isOpen) video.current?.pause();
  }, [isOpen]);

  const openFullScreen = async () => {
    if (video.current?.requestFullscreen) await video.current.requestFullscreen().catch(() => {});
    else video.current?.webkitEnterFullscreen?.();
  };
  const ready = () => {
    onReady();
    if (opensFullScreen) void openFullScreen();
  };
  const isOnPicture = ({ nativeEvent, currentTarget }: MouseEvent<HTMLVideoElement>) =>
    !document.fullscreenElement && nativeEvent.offsetY < currentTarget.clientHeight - controls;

  return (
    <video
      ref={video}
      src={address}
      controls
      playsInline
      onLoadedData={ready}
      onError={() => onFail()}
      onClick={(event) => isOnPicture(event) && event.preventDefault()} // the click would pause the video
      onPointerUp={(event) => isOnPicture(event) && void openFullScreen()} // here a tap causes no click
      style={{ width: '100%', height: '100%', objectFit: 'contain' }}
    />
  );
}
