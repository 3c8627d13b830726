import type {CustomBlockRenderer} from '@native-html/render';
import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {Image} from '../../uikit';
import {Pressable} from '../../uikit/press/touchables';
import {useOpenMedia} from './useOpenMedia';

/**
 * Renders an image as wide as the text. The image is square until it has loaded, and then keeps its own aspect ratio.
 */
export const ImageRenderer: CustomBlockRenderer = function ImageRenderer({tnode}) {
  const [aspectRatio, setAspectRatio] = useState(1);
  const openMedia = useOpenMedia();
  const {src, alt} = tnode.attributes;
  if (!src) return null;
  return (
    <Pressable
      accessibilityRole={openMedia && 'imagebutton'}
      disabled={!openMedia}
      onPress={() => openMedia?.(src)}
      style={styles.fullWidth}
    >
      <Image
        fastImage
        uri={src}
        accessibilityLabel={alt}
        style={[styles.fullWidth, {aspectRatio}]}
        onSizeAvailable={({width, height}) => {
          if (width && height) setAspectRatio(width / height);
        }}
      />
    </Pressable>
  );
};

const styles = StyleSheet.create({fullWidth: {width: '100%'}});
