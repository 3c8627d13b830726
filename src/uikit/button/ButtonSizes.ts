import {type ViewStyle} from 'react-native';

const buttonSize = (padding: number) =>
  ({
    borderRadius: 100,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    paddingHorizontal: padding,
    paddingVertical: padding,
  }) satisfies ViewStyle;

export const ButtonSizes = {
  Small: buttonSize(12),
  Regular: buttonSize(16),
  FloatingSmall: buttonSize(8),
  FloatingRegular: buttonSize(16),
};
export type ButtonSizeName = keyof typeof ButtonSizes;
