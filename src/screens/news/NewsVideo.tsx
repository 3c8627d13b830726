import {View} from 'react-native';

import type {CustomMediaPageProps} from '../../components/media/MediaCarousel';
import {Video} from '../../components/media/Video';

/** Shows a still image from the video. Pressing it plays the video in the media viewer. */
export const NewsVideo = ({id, mediaUri, onPress, width}: CustomMediaPageProps) => (
  <View style={{width}}>
    <Video uri={mediaUri} onPress={() => onPress?.(id)} />
  </View>
);
