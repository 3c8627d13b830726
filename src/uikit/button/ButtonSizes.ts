import {type ViewStyle} from 'react-native';

const createButtonSize = (padding: number) =>
  ({
    borderRadius: 100,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    paddingHorizontal: padding,
    paddingVertical: padding,
  }) satisfies ViewStyle;

export const ButtonSizes = {
  Small: createButtonSize(12),
  Regular: createButtonSize(16),
  FloatingSmall: createButtonSize(8),
  FloatingRegular: createButtonSize(16),
};
export type ButtonSizeName = keyof typeof ButtonSizes;
