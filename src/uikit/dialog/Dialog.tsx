import {memo} from 'react';
import {Modal, type ModalProps, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Colors} from '../colors/Colors';
import {DialogContent, type DialogContentProps} from './DialogContent';

export interface DialogProps extends DialogContentProps {
  /**
   * If true, the dialog covers the whole screen. Otherwise, it only covers its parent view, which still receives
   * touches next to the dialog.
   */
  modal?: boolean;
  modalProps?: ModalProps;
  overlayStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export const Dialog = memo(function Dialog({
  modal = false,
  modalProps,
  overlayStyle,
  testID,
  ...contentProps
}: DialogProps) {
  const overlay = (
    <View
      pointerEvents={modal ? 'auto' : 'box-none'}
      style={[styles.overlay, modal && styles.dimmed, overlayStyle]}
      testID={testID}
    >
      <DialogContent {...contentProps} />
    </View>
  );
  if (!modal) return overlay;
  return (
    <Modal transparent animationType="fade" hardwareAccelerated {...modalProps}>
      {overlay}
    </Modal>
  );
});

const styles = StyleSheet.create({
  overlay: {position: 'absolute', width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center'},
  dimmed: {backgroundColor: Colors.transparent700},
});
