import {NavigationContext} from '@react-navigation/native';
import {useContext, useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {VideoPlayer} from '../../platform/VideoPlayer';
import type {VideoPlayerControls} from '../../platform/VideoPlayer.types';
import {LoadingOverlay} from '../modals/LoadingOverlay';
import {PlayOverlay, POSTER_FRAME_SECOND} from './PlayOverlay';

interface VideoProps {
  uri: string;
  onPress?: () => void;
}

/** How often the screen around has come back into view; texts outside the navigation have none. */
function useScreenReturnCount(): number {
  const navigation = useContext(NavigationContext);
  const [count, setCount] = useState(0);
  useEffect(() => {
    let isLeft = false;
    const removers = [
      navigation?.addListener('blur', () => {
        isLeft = true;
      }),
      navigation?.addListener('focus', () => {
        if (isLeft) setCount(value => value + 1);
        isLeft = false;
      }),
    ];
    return () => removers.forEach(remove => remove?.());
  }, [navigation]);
  return count;
}

/** A square still picture of a video. */
export function Video({uri, onPress}: VideoProps) {
  const player = useRef<VideoPlayerControls>(null);
  const returnCount = useScreenReturnCount();
  const load = `${returnCount} ${uri}`;
  const [loaded, setLoaded] = useState<string>();
  return (
    <View style={styles.square}>
      <VideoPlayer
        // A phone drops the picture of a screen that is covered, so it is loaded again.
        key={load}
        ref={player}
        uri={uri}
        isPaused
        fit="cover"
        onLoad={() => {
          player.current?.seek(POSTER_FRAME_SECOND);
          setLoaded(load);
        }}
        style={StyleSheet.absoluteFill}
      />
      {loaded !== load && <LoadingOverlay />}
      <PlayOverlay onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({square: {width: '100%', aspectRatio: 1, overflow: 'hidden'}});
