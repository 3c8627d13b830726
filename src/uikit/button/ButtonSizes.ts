import {type ViewStyle} from 'react-native';

const createButtonSizeStyle = (padding: number) =>
  ({
    borderRadius: 100,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    paddingHorizontal: padding,
    paddingVertical: padding,
  }) satisfies ViewStyle;

export const ButtonSizes = {
  Small: createButtonSizeStyle(12),
  Regular: createButtonSizeStyle(16),
  FloatingSmall: createButtonSizeStyle(8),
  FloatingRegular: createButtonSizeStyle(16),
};
export type ButtonSizeName = keyof typeof ButtonSizes;
