import {StyleSheet, View} from 'react-native';

import {Colors} from '../../uikit';
import {shadowStyle} from '../buttons/shadowStyle';
import {ImageContainer, type ImageContainerProps} from './ImageContainer';

export const ImageSquareSmall = ({style, ...rest}: ImageContainerProps) => (
  <View style={[styles.box, shadowStyle]}>
    <ImageContainer {...rest} style={[styles.image, style]} />
  </View>
);

const styles = StyleSheet.create({
  box: {width: 56, height: 56, marginBottom: 56, borderRadius: 8, backgroundColor: Colors.white},
  image: {width: 56, height: 56, borderWidth: 2, borderColor: Colors.white},
});
