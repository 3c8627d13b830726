import {type LayoutChangeEvent, type StyleProp, StyleSheet, View} from 'react-native';

import {Image, type ImageStyle, useIntlMessage} from '../../uikit';
import {GestureHandlerTouchable} from '../buttons/GestureHandlerTouchable';

export interface ImageContainerProps {
  imageUrl: string;
  onImagePress?: () => void;
  style?: StyleProp<ImageStyle>;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/**
 * A photo on a card. Uses the same kind of image view as the media viewer, so that both share a cache. With
 * `fastImage`, Android would download the photo again when the worker opens it.
 */
export function ImageContainer({imageUrl, onImagePress, style, onLayout}: ImageContainerProps) {
  const label = useIntlMessage($tk.iconButtons.openPhoto);
  const image = <Image uri={imageUrl} resizeMode="cover" style={[styles.image, style]} />;
  return (
    <View onLayout={onLayout}>
      {onImagePress ? (
        <GestureHandlerTouchable accessibilityLabel={label} onPress={onImagePress}>
          {image}
        </GestureHandlerTouchable>
      ) : (
        image
      )}
    </View>
  );
}

const styles = StyleSheet.create({image: {height: 168, borderRadius: 8}});
