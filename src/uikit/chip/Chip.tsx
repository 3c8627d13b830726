import {type ComponentType, memo, type ReactNode} from 'react';
import {type StyleProp, StyleSheet, type TouchableOpacityProps, View, type ViewStyle} from 'react-native';

import {Colors} from '../colors/Colors';
import {Icon, type IconName} from '../icon/Icon';
import {TouchableOpacity} from '../press/touchables';
import {type FontTypeName} from '../text/FontTypes';
import {type IntlValuesMap, Text} from '../text/Text';
import {getStartsOrEndsWithEmoji} from './emoji';

type ChipMeasurements = {
  paddingHorizontal: number;
  paddingVertical: number;
  fontType: FontTypeName;
  iconSize: number;
  iconMarginLeft: number;
  /** Subtracted from the right padding if the chip has an icon. */
  iconTrim: number;
  starSize: number;
  emojiTrim: number;
};

const chipMeasurementsBySize = {
  small: {
    paddingHorizontal: 8,
    paddingVertical: 6,
    fontType: 'BodySRegular',
    iconSize: 16,
    iconMarginLeft: 2,
    iconTrim: 2,
    starSize: 12,
    emojiTrim: 1,
  },
  medium: {
    paddingHorizontal: 12,
    paddingVertical: 8,
    fontType: 'BodySAccent',
    iconSize: 20,
    iconMarginLeft: 2,
    iconTrim: 4,
    starSize: 14,
    emojiTrim: 2,
  },
  large: {
    paddingHorizontal: 12,
    paddingVertical: 8,
    fontType: 'BodyMAccent',
    iconSize: 22,
    iconMarginLeft: 4,
    iconTrim: 4,
    starSize: 16,
    emojiTrim: 3,
  },
} satisfies Record<string, ChipMeasurements>;

type ChipProps = Pick<
  TouchableOpacityProps,
  'onPress' | 'activeOpacity' | 'hitSlop' | 'testID' | 'accessibilityRole' | 'accessibilityLabel'
> & {
  size: keyof typeof chipMeasurementsBySize;
  label?: string;
  labelIntlId?: string;
  labelIntlValues?: IntlValuesMap;
  labelTestID?: string;
  rating?: number | string;
  iconName?: IconName;
  active?: boolean;
  /** Reduces the padding next to an emoji, because emojis contain some white space themselves. */
  adjustForEmoji?: boolean;
  style?: StyleProp<ViewStyle>;
  TouchableComponent?: ComponentType<TouchableOpacityProps>;
};

export const Chip = memo(function Chip({
  size,
  label,
  labelIntlId,
  labelIntlValues,
  labelTestID,
  rating,
  iconName,
  active = false,
  adjustForEmoji = false,
  style,
  TouchableComponent = TouchableOpacity,
  activeOpacity = 0.7,
  ...touchableProps
}: ChipProps): ReactNode {
  const {paddingHorizontal, paddingVertical, fontType, iconSize, iconMarginLeft, iconTrim, starSize, emojiTrim} =
    chipMeasurementsBySize[size];
  const {hasEmojiStart, hasEmojiEnd} = getStartsOrEndsWithEmoji(adjustForEmoji ? label : undefined);
  const leftTrim = hasEmojiStart ? emojiTrim : 0;
  const rightTrim = hasEmojiEnd ? emojiTrim : iconName ? iconTrim : 0;
  const paddingStyle = {
    paddingVertical,
    paddingLeft: paddingHorizontal - leftTrim,
    paddingRight: paddingHorizontal - rightTrim,
  };
  const color = active ? Colors.static.content.keyLight : Colors.content.primary;

  return (
    <TouchableComponent
      {...touchableProps}
      activeOpacity={activeOpacity}
      style={[styles.container, paddingStyle, active && styles.active, style]}
    >
      <Text type={fontType} color={color} testID={labelTestID} intlId={labelIntlId} intlValues={labelIntlValues}>
        {label}
      </Text>
      {rating ? (
        <View style={styles.rating}>
          <Icon name="star-filled" size={starSize} color={color} />
          <Text type={fontType} color={color} style={styles.ratingText}>
            {rating}
          </Text>
        </View>
      ) : null}
      {iconName ? <Icon name={iconName} size={iconSize} color={color} style={{marginLeft: iconMarginLeft}} /> : null}
    </TouchableComponent>
  );
});

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.bg.neutralSecondary,
  },
  active: {backgroundColor: Colors.bg.actionPrimary},
  rating: {flexDirection: 'row', alignItems: 'center', marginLeft: 2},
  ratingText: {marginLeft: 2},
});
