import {useEventListener} from 'expo';
import {useVideoPlayer, VideoView} from 'expo-video';
import {useEffect, useImperativeHandle, useRef} from 'react';

import type {VideoPlayerProps} from './VideoPlayer.types';

export function VideoPlayer({uri, isPaused, fit, onLoad, onEnd, style, ref}: VideoPlayerProps) {
  const view = useRef<VideoView>(null);
  const player = useVideoPlayer(uri, created => {
    created.muted = true;
  });
  useEventListener(player, 'sourceLoad', ({availableVideoTracks: [track]}) =>
    onLoad?.(track?.size ?? {width: 0, height: 0}),
  );
  useEventListener(player, 'playToEnd', () => onEnd?.());
  useEffect(() => {
    if (isPaused) player.pause();
    else player.play();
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
      // The default surface lies outside the view's own drawing: it can be neither clipped nor covered.
      surfaceType="textureView"
      style={style}
    />
  );
}
