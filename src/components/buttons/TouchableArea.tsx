import {StyleSheet, type TouchableOpacityProps, View} from 'react-native';

import {TouchableOpacity} from '../../uikit/press/touchables';

export const ACTIVE_OPACITY = 0.65;

export interface TouchableAreaProps extends TouchableOpacityProps {
  isEnabled?: boolean;
  /** Dims only the content while pressed. The background and shadow in `style` stay opaque. */
  isHighlight?: boolean;
}

export function TouchableArea({isEnabled = true, isHighlight = false, style, ...rest}: TouchableAreaProps) {
  const touchable = (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={ACTIVE_OPACITY}
      {...rest}
      disabled={!isEnabled}
      style={isHighlight ? styles.content : style}
    />
  );
  return isHighlight ? <View style={style}>{touchable}</View> : touchable;
}

const styles = StyleSheet.create({
  content: {width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center'},
});
