import type {ReactNode} from 'react';
import {StyleSheet, type TouchableOpacityProps} from 'react-native';

import {TouchableOpacity} from '../press/touchables';
import {Text} from '../text/Text';
import {NAVIGATION_HEADER_TEXT_MAX_WIDTH, TOUCHABLE_PADDING_HORIZONTAL} from './navigationHeaderSizes';

export interface NavigationTextButtonProps extends Omit<TouchableOpacityProps, 'children'> {
  intlId: string;
}

export function NavigationTextButton({intlId, ...touchableProps}: NavigationTextButtonProps): ReactNode {
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.touchable} {...touchableProps}>
      <Text type="BodySRegular" intlId={intlId} numberOfLines={1} style={styles.label} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  touchable: {height: '100%', justifyContent: 'center', paddingHorizontal: TOUCHABLE_PADDING_HORIZONTAL},
  label: {maxWidth: NAVIGATION_HEADER_TEXT_MAX_WIDTH, textAlign: 'center'},
});
