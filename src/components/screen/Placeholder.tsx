import {Image, StyleSheet, View} from 'react-native';

import nothingFound from '../../assets/images/nothing-found.png';
import {Colors, Text, type TextProps} from '../../uikit';

interface PlaceholderProps extends Pick<TextProps, 'intlId' | 'intlValues'> {
  /** Set this inside a section of a page. The placeholder is then only as tall as its content. */
  isSmall?: boolean;
}

/** Shown instead of an empty list. */
export const Placeholder = ({intlId, intlValues, isSmall = false}: PlaceholderProps) => (
  <View style={isSmall ? styles.smallRoot : styles.root}>
    <Image source={nothingFound} style={isSmall ? styles.smallPicture : styles.picture} />
    <Text
      type="BodyLRegular"
      color={Colors.content.secondary}
      style={styles.message}
      intlId={intlId}
      intlValues={intlValues}
    />
  </View>
);

const styles = StyleSheet.create({
  root: {flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24},
  smallRoot: {alignItems: 'center', paddingVertical: 24},
  smallPicture: {width: 80, height: 80, marginBottom: 12},
  picture: {width: 100, height: 100, marginBottom: 20},
  message: {textAlign: 'center'},
});
