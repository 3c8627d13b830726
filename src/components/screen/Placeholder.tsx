import {Image, StyleSheet, View} from 'react-native';

import nothingFound from '../../assets/images/nothing-found.png';
import {Colors, Text, type TextProps} from '../../uikit';

/** Stands in for an empty list. */
export const Placeholder = ({intlId, intlValues}: Pick<TextProps, 'intlId' | 'intlValues'>) => (
  <View style={styles.root}>
    <Image source={nothingFound} style={styles.picture} />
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
  picture: {width: 100, height: 100, marginBottom: 20},
  message: {textAlign: 'center'},
});
