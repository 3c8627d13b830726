import {useEffect, useImperativeHandle, useRef} from 'react';
import {View} from 'react-native';

import type {VideoPlayerProps} from './VideoPlayer.types';

export function VideoPlayer({uri, isPaused, fit, onLoad, onEnd, style, ref}: VideoPlayerProps) {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    if (isPaused) video.current?.pause();
    // `play()` rejects if the video is paused before playback has started. That's not an error here, so ignore it.
    else video.current?.play().catch(() => undefined);
  }, [isPaused]);
  useImperativeHandle(
    ref,
    () => ({
      seek: seconds => {
        if (video.current) video.current.currentTime = seconds;
      },
      openFullScreen: () => {
        const element = video.current;
        if (!element) return;
        element.onfullscreenchange = () => {
          element.controls = document.fullscreenElement === element;
        };
        // If full screen isn't available, keep playing the video in place.
        element.requestFullscreen().catch(() => undefined);
      },
    }),
    [],
  );
  return (
    <View style={style}>
      <video
        ref={video}
        src={uri}
        muted
        playsInline
        preload="auto"
        onLoadedData={onLoad}
        onEnded={onEnd}
        style={{width: '100%', height: '100%', objectFit: fit}}
      />
    </View>
  );
}
