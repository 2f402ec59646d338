import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef, type MouseEvent } from 'react';
import type { VideoSurfaceProps } from './NativeVideo';

/** Along its lower edge the player has its controls. */
const controls = 72;

/** Phones of one make show nothing but videos on the full screen, by a function of their own. */
interface Video extends HTMLVideoElement {
  webkitEnterFullscreen?: () => void;
}

/** The browser's player. */
export function VideoSurface({ address, opensFullScreen, onReady, onFail }: VideoSurfaceProps) {
  const video = useRef<Video>(null);

  // Within the tap itself: a moment later the browser allows no sound.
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
      onClick={(event) => isOnPicture(event) && event.preventDefault()} // it would pause
      onPointerUp={(event) => isOnPicture(event) && void openFullScreen()} // a tap makes no click here
      style={{ width: '100%', height: '100%', objectFit: 'contain' }}
    />
  );
}
