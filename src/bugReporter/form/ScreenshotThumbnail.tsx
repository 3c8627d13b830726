import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors, getHitSlop, Icon, Image} from '../../uikit';
import {TouchableOpacity} from '../../uikit/press/touchables';

interface ScreenshotThumbnailProps {
  imageUri: string;
  size: number;
  hasRemoveButton?: boolean;
  onRemove: (uri: string) => void;
  onPress: (uri: string) => void;
}

export const ScreenshotThumbnail = memo(function ScreenshotThumbnail({
  imageUri,
  size,
  hasRemoveButton,
  onRemove,
  onPress,
}: ScreenshotThumbnailProps) {
  if (!imageUri) return null;
  return (
    <View style={styles.tile}>
      {/* Disabled, because screenshots can't be edited yet. */}
      <TouchableOpacity disabled accessible={false} onPress={() => onPress(imageUri)}>
        <Image
          fastImage
          uri={imageUri}
          accessibilityLabel="Screenshot"
          resizeMode="cover"
          style={[styles.image, {width: size, height: size}]}
        />
      </TouchableOpacity>
      {hasRemoveButton && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="Remove screenshot"
          hitSlop={getHitSlop(8)}
          onPress={() => onRemove(imageUri)}
          style={styles.remove}
        >
          <Icon name="circle-times-filled" size={20} color={Colors.neutral800} />
        </TouchableOpacity>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  tile: {marginRight: 12, marginBottom: 16},
  image: {borderRadius: 8, borderWidth: 1, borderColor: Colors.neutral400},
  remove: {
    position: 'absolute',
    top: -8,
    right: -8,
    zIndex: 1,
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
});
