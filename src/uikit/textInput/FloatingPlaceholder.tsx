import {type ReactNode, useMemo} from 'react';
import {StyleSheet, View} from 'react-native';

import {useDynamicColor} from '../colors/useDynamicColor';
import {AnimationInjector} from '../stateAnimation/AnimationInjector';
import {type StateStyleMap} from '../stateAnimation/transitions';
import {FontTypes} from '../text/FontTypes';
import {Text, type TextProps} from '../text/Text';
import {InputLineHeights} from './InputLineHeights';
import {type PlaceholderState} from './PlaceholderType';
import {getComputedTextInputElementSizes, type TextInputSizeName, TextInputSizes} from './TextInputSizes';

type FloatingPlaceholderProps = Pick<TextProps, 'allowFontScaling' | 'maxFontSizeMultiplier' | 'children'> & {
  size: TextInputSizeName;
  borderWidth: number;
  state: PlaceholderState;
  color: string;
};

export function FloatingPlaceholder({
  size,
  borderWidth,
  state,
  color,
  ...textProps
}: FloatingPlaceholderProps): ReactNode {
  const textColor = useDynamicColor(color);
  const stateStyles = useMemo((): StateStyleMap<PlaceholderState> => {
    const {valueFontTypeName, shrunkPlaceholderFontTypeName, shrunkPlaceholderYOffset} = TextInputSizes[size];
    const {adjustedPaddingVertical} = getComputedTextInputElementSizes(size, borderWidth);
    return {
      normal: {
        fontSize: FontTypes[valueFontTypeName].fontSize,
        lineHeight: InputLineHeights[valueFontTypeName],
        marginTop: adjustedPaddingVertical,
      },
      shrunk: {
        fontSize: FontTypes[shrunkPlaceholderFontTypeName].fontSize,
        lineHeight: InputLineHeights[shrunkPlaceholderFontTypeName],
        marginTop: adjustedPaddingVertical + shrunkPlaceholderYOffset,
      },
    };
  }, [size, borderWidth]);
  return (
    <View pointerEvents="none" aria-hidden importantForAccessibility="no-hide-descendants" style={styles.layer}>
      <AnimationInjector animationState={state} animationStyles={stateStyles}>
        <Text
          {...textProps}
          animated
          noDefaults
          numberOfLines={1}
          ellipsizeMode="tail"
          style={[styles.text, {color: textColor}]}
        />
      </AnimationInjector>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {position: 'absolute', top: 0, left: 0, right: 0},
  text: {fontFamily: FontTypes.BodyXSRegular.fontFamily, fontVariant: ['tabular-nums']},
});
