import type {CustomBlockRenderer} from '@native-html/render';
import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {Image} from '../../uikit';

/** A picture as wide as the text: square until it has loaded, then in its own proportions. */
export const ImageRenderer: CustomBlockRenderer = function ImageRenderer({tnode}) {
  const [aspectRatio, setAspectRatio] = useState(1);
  const {src, alt} = tnode.attributes;
  return (
    <Image
      fastImage
      uri={src}
      accessibilityLabel={alt}
      style={[styles.image, {aspectRatio}]}
      onSizeAvailable={({width, height}) => {
        if (width && height) setAspectRatio(width / height);
      }}
    />
  );
};

const styles = StyleSheet.create({image: {width: '100%'}});
