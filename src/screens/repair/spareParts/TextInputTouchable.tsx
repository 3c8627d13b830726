import {type ReactElement} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {TouchableArea} from '../../../components/buttons/TouchableArea';
import {Colors, Text} from '../../../uikit';

interface TextInputTouchableProps {
  icon?: ReactElement;
  hintIntl?: string;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** Looks like a text field but works as a button. It opens a screen with the actual text field. */
export const TextInputTouchable = ({icon, hintIntl, style, onPress}: TextInputTouchableProps) => (
  <TouchableArea onPress={onPress} style={[styles.field, style]}>
    {icon}
    <Text type="BodyMRegular" color={Colors.content.secondary} intlId={hintIntl} style={styles.hint} />
  </TouchableArea>
);

const styles = StyleSheet.create({
  field: {
    flex: 1,
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: Colors.bg.neutralSecondary,
  },
  hint: {flexShrink: 1},
});
