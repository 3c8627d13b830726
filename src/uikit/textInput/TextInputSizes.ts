import {type FontTypeName, FontTypes} from '../text/FontTypes';
import {InputLineHeights} from './InputLineHeights';

type TextInputMeasurements = {
  valueFontTypeName: FontTypeName;
  shrunkPlaceholderFontTypeName: FontTypeName;
  iconFontTypeName: FontTypeName;
  actionButtonFontTypeName: FontTypeName;
  errorMessageFontTypeName: FontTypeName;
  basePadding: number;
  shrunkPlaceholderYOffset: number;
  shrunkValueYOffset: number;
};

export const TextInputSizes = {
  Regular: {
    valueFontTypeName: 'BodyMRegular',
    shrunkPlaceholderFontTypeName: 'BodySRegular',
    iconFontTypeName: 'BodyMRegular',
    actionButtonFontTypeName: 'BodySRegular',
    errorMessageFontTypeName: 'BodySRegular',
    basePadding: 16,
    shrunkPlaceholderYOffset: -10,
    shrunkValueYOffset: 9,
  },
  Large: {
    valueFontTypeName: 'BodyLRegular',
    shrunkPlaceholderFontTypeName: 'BodyMRegular',
    iconFontTypeName: 'BodyLRegular',
    actionButtonFontTypeName: 'BodyMRegular',
    errorMessageFontTypeName: 'BodyMRegular',
    basePadding: 16,
    shrunkPlaceholderYOffset: -11.5,
    shrunkValueYOffset: 10,
  },
} satisfies Record<string, TextInputMeasurements>;
export type TextInputSizeName = keyof typeof TextInputSizes;

/**
 * Returns the sizes of the field's elements. The padding compensates for the border and for the different line height
 * inside inputs, so that neither changes the height of the field.
 */
export function getComputedTextInputElementSizes(size: TextInputSizeName, borderWidth: number) {
  const {valueFontTypeName, iconFontTypeName, actionButtonFontTypeName, basePadding} = TextInputSizes[size];
  const valueLineHeight = InputLineHeights[valueFontTypeName];
  const lineHeightDifference = FontTypes[valueFontTypeName].lineHeight - valueLineHeight;
  const adjustedPaddingVertical = basePadding + lineHeightDifference / 2 - borderWidth;
  const iconSize = FontTypes[iconFontTypeName].lineHeight;
  const actionButtonSize = FontTypes[actionButtonFontTypeName].lineHeight;
  const centerOnFirstLine = (height: number) => adjustedPaddingVertical + (valueLineHeight - height) / 2;
  return {
    adjustedPaddingVertical,
    adjustedPaddingHorizontal: basePadding - borderWidth,
    iconSize,
    iconMarginTop: centerOnFirstLine(iconSize),
    iconMarginRight: basePadding,
    actionButtonSize,
    actionButtonMarginTop: centerOnFirstLine(actionButtonSize),
    actionButtonMarginLeft: basePadding,
  };
}
