import {View} from 'react-native';

import type {CustomPageProps} from '../../components/media/MediaCarousel';
import {Video} from '../../components/media/Video';

/** A still picture of the film, which plays in the viewer. */
export const NewsVideo = ({id, mediaUri, onPress, width}: CustomPageProps) => (
  <View style={{width}}>
    <Video uri={mediaUri} onPress={() => onPress?.(id)} />
  </View>
);
