import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {isRTL} from '../../platform/isRTL';
import {Colors, Text} from '../../uikit';
import {Pressable} from '../../uikit/press/touchables';

export interface SelectorSwitchOption<Value> {
  label: string;
  value: Value;
  testID?: string;
}

export interface SelectorSwitchProps<Value> {
  options: ReadonlyArray<SelectorSwitchOption<Value>>;
  /** Index of the initially selected option. */
  initial?: number;
  onPress: (value: Value) => void;
  disabled?: boolean;
  variant?: 'darkTransparency';
}

const colorsByVariant = {
  normal: {
    track: Colors.bg.neutralSecondaryHard,
    text: Colors.content.primary,
    // The pill is white in both themes, so its text needs the same color in both.
    chosenText: Colors.border.actionPrimary,
  },
  darkTransparency: {track: Colors.white300, text: Colors.white, chosenText: Colors.neutral900},
};

const HIT_SLOP_SIZE = 20;

/** Keeps track of the selected option itself, so `initial` only matters on the first render. */
export function SelectorSwitch<Value>({
  options,
  initial = 0,
  onPress,
  disabled = false,
  variant,
}: SelectorSwitchProps<Value>) {
  const [chosen, setChosen] = useState(initial);
  const colors = colorsByVariant[variant ?? 'normal'];
  const share = 100 / options.length;
  const lastIndex = options.length - 1;
  const [leftmostIndex, rightmostIndex] = isRTL() ? [lastIndex, 0] : [0, lastIndex];
  return (
    <View
      accessibilityRole="radiogroup"
      style={[styles.track, {backgroundColor: colors.track}, disabled && styles.disabled]}
    >
      <Animated.View
        style={[
          styles.pillArea,
          {width: `${share}%`, left: `${share * chosen}%`, transitionProperty: 'left', transitionDuration: 200},
        ]}
      >
        <View style={styles.pill} />
      </Animated.View>
      {options.map(({label, value, testID}, index) => (
        <Pressable
          key={index}
          accessibilityRole="radio"
          aria-checked={index === chosen}
          disabled={disabled}
          // Only extend the touch area where there is no other option next to it. Otherwise, the areas would overlap,
          // and presses could select the wrong option.
          hitSlop={{
            top: HIT_SLOP_SIZE,
            bottom: HIT_SLOP_SIZE,
            left: index === leftmostIndex ? HIT_SLOP_SIZE : 0,
            right: index === rightmostIndex ? HIT_SLOP_SIZE : 0,
          }}
          onPress={() => {
            setChosen(index);
            onPress(value);
          }}
          style={styles.option}
          testID={testID}
        >
          <Text type="BodyMRegular" numberOfLines={1} color={index === chosen ? colors.chosenText : colors.text}>
            {label}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  track: {height: 48, borderRadius: 24, flexDirection: 'row'},
  disabled: {opacity: 0.3},
  pillArea: {position: 'absolute', top: 0, bottom: 0, padding: 2},
  pill: {flex: 1, borderRadius: 22, backgroundColor: Colors.white},
  option: {flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8},
});
