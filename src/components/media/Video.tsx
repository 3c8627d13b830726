import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {VideoPlayer} from '../../platform/VideoPlayer';
import type {VideoPlayerControls} from '../../platform/VideoPlayer.types';
import {useOnBecomingTrue} from '../../utils/hooks/useOnBecomingTrue';
import {useIsOnFocusedScreen} from '../layers/useIsOnFocusedScreen';
import {LoadingOverlay} from '../modals/LoadingOverlay';
import {PlayOverlay, POSTER_FRAME_TIME_SECONDS} from './PlayOverlay';

interface VideoProps {
  uri: string;
  onPress?: () => void;
}

/** Shows a still frame of a video as a square preview. */
export function Video({uri, onPress}: VideoProps) {
  const player = useRef<VideoPlayerControls>(null);
  const isOnFocusedScreen = useIsOnFocusedScreen();
  const [returnCount, setReturnCount] = useState(0);
  useOnBecomingTrue(isOnFocusedScreen, () => setReturnCount(count => count + 1));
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
