import {StyleSheet, View} from 'react-native';

import {TouchableArea} from '../../components/buttons/TouchableArea';
import {MediaCarousel} from '../../components/media/MediaCarousel';
import {ImageWithRetries} from './ImageWithRetries';

interface ReportTileMediaProps {
  photoUrls: readonly string[];
  width: number;
  onChange: (photoIndex: number) => void;
  onPress: () => void;
  accessibilityLabel: string;
}

export const ReportTileMedia = ({photoUrls, width, onChange, onPress, accessibilityLabel}: ReportTileMediaProps) => (
  <View style={[styles.frame, {width, height: width}]}>
    {photoUrls.length === 1 ? (
      <TouchableArea style={styles.photo} onPress={onPress} accessibilityLabel={accessibilityLabel}>
        <ImageWithRetries uri={photoUrls[0]!} />
      </TouchableArea>
    ) : (
      <MediaCarousel
        media={photoUrls.map(mediaUri => ({mediaUri}))}
        width={width}
        height={width}
        onChange={onChange}
        onItemPress={onPress}
        isImageRetryEnabled
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  frame: {borderRadius: 16, overflow: 'hidden'},
  photo: {flex: 1},
});
