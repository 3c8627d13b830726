import {useEventListener} from 'expo';
import {useVideoPlayer, VideoView} from 'expo-video';
import {useEffect, useImperativeHandle, useRef} from 'react';
import {AppState} from 'react-native';

import type {VideoPlayerProps} from './VideoPlayer.types';

export function VideoPlayer({uri, isPaused, fit, onLoad, onEnd, style, ref}: VideoPlayerProps) {
  const view = useRef<VideoView>(null);
  const player = useVideoPlayer(uri, created => {
    created.muted = true;
  });
  useEventListener(player, 'sourceLoad', () => onLoad?.());
  useEventListener(player, 'playToEnd', () => onEnd?.());
  useEffect(() => {
    if (isPaused) {
      player.pause();
      return;
    }
    player.play();
    // expo-video pauses playback when the app goes to the background, but doesn't resume it afterwards. So resume it
    // here.
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') player.play();
    });
    return () => subscription.remove();
  }, [player, isPaused]);
  useImperativeHandle(
    ref,
    () => ({
      seek: seconds => {
        player.currentTime = seconds;
      },
      openFullScreen: () => void view.current?.enterFullscreen(),
    }),
    [player],
  );
  return (
    <VideoView
      ref={view}
      player={player}
      contentFit={fit}
      nativeControls={false}
      // Use a texture view, because Android's default surface can't be clipped or covered by other views.
      surfaceType="textureView"
      style={style}
    />
  );
}
