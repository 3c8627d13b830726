import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, type TouchableHighlightProps, View, type ViewStyle} from 'react-native';
import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';

import {Colors} from '../colors/Colors';
import {ElevationStyles} from '../colors/ElevationStyles';
import {Icon, type IconName} from '../icon/Icon';
import {TouchableHighlight} from '../press/touchables';
import {
  DEFAULT_ICON_SIZE,
  FLOATING_ICON_SIZE,
  getNavigationIconButtonSize,
  NAVIGATION_BUTTON_MARGIN_HORIZONTAL,
} from './navigationHeaderSizes';

export interface NavigationIconButtonProps extends Omit<TouchableHighlightProps, 'style' | 'children'> {
  iconName: IconName;
  color?: string;
  /** Style of the view around the button. */
  style?: StyleProp<ViewStyle>;
  hasMarginHorizontal?: boolean;
  /** Shows the button on a raised disc, for headers without a visible bar. */
  floating?: boolean;
  /** Opacity of the disc's shadow, from 0 to 1. */
  shadowOpacity?: SharedValue<number>;
}

export function NavigationIconButton({
  iconName,
  color,
  style,
  hasMarginHorizontal,
  disabled,
  floating = false,
  shadowOpacity,
  ...touchableProps
}: NavigationIconButtonProps): ReactNode {
  const shadowStyle = useAnimatedStyle(() => ({opacity: shadowOpacity ? shadowOpacity.value : 1}));
  return (
    <View
      style={[styles.box, hasMarginHorizontal && styles.boxWithMargin, style, disabled ? styles.disabled : undefined]}
    >
      {floating && <Animated.View style={[styles.disc, styles.shadow, shadowStyle]} />}
      <TouchableHighlight
        accessibilityRole="button"
        disabled={disabled}
        underlayColor={floating ? Colors.layer.floor1 : Colors.transparent}
        style={[styles.touchable, floating && styles.disc, floating && styles.aboveShadow]}
        {...touchableProps}
      >
        <Icon
          name={iconName}
          size={floating ? FLOATING_ICON_SIZE : DEFAULT_ICON_SIZE}
          color={color || Colors.content.primary}
        />
      </TouchableHighlight>
    </View>
  );
}

const size = getNavigationIconButtonSize();
const floatingButtonSize = getNavigationIconButtonSize(true);

const styles = StyleSheet.create({
  box: {position: 'relative', marginHorizontal: -4},
  boxWithMargin: {marginHorizontal: NAVIGATION_BUTTON_MARGIN_HORIZONTAL},
  disabled: {opacity: 0.5},
  touchable: {width: size, height: size, alignItems: 'center', justifyContent: 'center'},
  disc: {
    width: floatingButtonSize,
    height: floatingButtonSize,
    borderRadius: floatingButtonSize / 2,
    backgroundColor: Colors.layer.floor1,
  },
  shadow: {...ElevationStyles.elevation1, position: 'absolute'},
  // On Android, the disc with the shadow would cover the button if only the disc had an elevation. The button's own
  // shadow is transparent, so that only one shadow is visible.
  aboveShadow: {elevation: ElevationStyles.elevation1.elevation, shadowColor: Colors.transparent},
});
