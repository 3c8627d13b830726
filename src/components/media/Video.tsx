import {NavigationContext} from '@react-navigation/native';
import {useContext, useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {VideoPlayer} from '../../platform/VideoPlayer';
import type {VideoPlayerControls} from '../../platform/VideoPlayer.types';
import {LoadingOverlay} from '../modals/LoadingOverlay';
import {PlayOverlay, POSTER_FRAME_TIME_SECONDS} from './PlayOverlay';

interface VideoProps {
  uri: string;
  onPress?: () => void;
}

/**
 * Returns how many times the worker has come back to this screen. Always 0 outside of any screen, for example in the
 * agreement dialog.
 */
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

/** Shows a still frame of a video as a square preview. */
export function Video({uri, onPress}: VideoProps) {
  const player = useRef<VideoPlayerControls>(null);
  const returnCount = useScreenReturnCount();
  const load = `${returnCount} ${uri}`;
  const [loaded, setLoaded] = useState<string>();
  return (
    <View style={styles.square}>
      <VideoPlayer
        // Android drops the frame while another screen covers this one. When the worker returns, the key changes, which
        // loads the video again.
        key={load}
        ref={player}
        uri={uri}
        isPaused
        fit="cover"
        onLoad={() => {
          player.current?.seek(POSTER_FRAME_TIME_SECONDS);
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
