import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {VideoPlayer} from '../../platform/VideoPlayer';
import type {VideoPlayerControls} from '../../platform/VideoPlayer.types';
import {LoadingOverlay} from '../modals/LoadingOverlay';
import {PlayOverlay, POSTER_FRAME_TIME_SECONDS} from './PlayOverlay';

interface MediaCarouselVideoProps {
  /** Index of the page. */
  id: number;
  mediaUri: string;
  width: number;
  onPress?: (index: number) => void;
}

/** A page with a video that plays when pressed. */
export function MediaCarouselVideo({id, mediaUri, width, onPress}: MediaCarouselVideoProps) {
  const player = useRef<VideoPlayerControls>(null);
  const [isLoading, setIsLoading] = useState(true);
  const [isPaused, setIsPaused] = useState(true);
  const [isStarted, setIsStarted] = useState(false);
  const play = () => {
    onPress?.(id);
    setIsStarted(true);
    player.current?.seek(0);
    setIsPaused(false);
  };
  return (
    <View style={[styles.page, {minHeight: width}]}>
      <VideoPlayer
        ref={player}
        uri={mediaUri}
        isPaused={isPaused}
        fit="contain"
        onLoad={() => {
          player.current?.seek(POSTER_FRAME_TIME_SECONDS);
          setIsLoading(false);
        }}
        onEnd={() => setIsPaused(true)}
        style={StyleSheet.absoluteFill}
      />
      {isLoading && <LoadingOverlay />}
      {isPaused && !isLoading && (
        <PlayOverlay
          iconName={isStarted ? 'refresh-filled' : 'play'}
          onPress={play}
          onLongPress={() => player.current?.openFullScreen()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, overflow: 'hidden'},
});
