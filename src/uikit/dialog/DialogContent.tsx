import {memo, type ReactNode} from 'react';
import {type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Colors} from '../colors/Colors';
import {ElevationStyles} from '../colors/ElevationStyles';
import {DialogButtons, type DialogButtonsProps} from './DialogButtons';

export interface DialogContentProps extends DialogButtonsProps {
  style?: StyleProp<ViewStyle>;
  onDialogContentLayout?: (event: LayoutChangeEvent) => void;
  children?: ReactNode;
}

export const DialogContent = memo(function DialogContent({
  style,
  onDialogContentLayout,
  children,
  ...buttonsProps
}: DialogContentProps) {
  return (
    <View style={[styles.card, style]} onLayout={onDialogContentLayout}>
      {children}
      <DialogButtons {...buttonsProps} />
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    ...ElevationStyles.large,
    width: 304,
    borderRadius: 16,
    backgroundColor: Colors.layer.floor2,
    shadowColor: Colors.black,
  },
});
