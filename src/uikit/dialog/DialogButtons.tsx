import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {Button, type ButtonProps} from '../button/Button';
import {Colors} from '../colors/Colors';

export const DialogButtonDirection = {row: 'row', column: 'column'} as const;
export type DialogButtonDirection = (typeof DialogButtonDirection)[keyof typeof DialogButtonDirection];

export interface DialogButtonsProps {
  buttonDirection?: DialogButtonDirection;
  primaryButton?: ButtonProps;
  /** If omitted, the dialog has only one button. */
  secondaryButton?: ButtonProps;
}

export const DialogButtons = memo(function DialogButtons({
  buttonDirection = DialogButtonDirection.row,
  primaryButton,
  secondaryButton,
}: DialogButtonsProps) {
  if (buttonDirection === DialogButtonDirection.column) {
    return (
      <View style={styles.column}>
        {secondaryButton && <Button type="GhostSmall" style={styles.secondaryInColumn} {...secondaryButton} />}
        <Button type="PrimarySmall" {...primaryButton} />
      </View>
    );
  }
  return (
    <View style={styles.row}>
      {secondaryButton && (
        <Button type="Ghost" style={styles.inRow} contentStyle={styles.secondaryContent} {...secondaryButton} />
      )}
      <Button type="Ghost" style={styles.inRow} contentStyle={styles.content} {...primaryButton} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 1,
    borderColor: Colors.border.separator,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    overflow: 'hidden',
  },
  inRow: {flex: 1},
  content: {borderRadius: 0},
  secondaryContent: {borderRadius: 0, borderRightWidth: 1, borderColor: Colors.border.separator},
  column: {flexGrow: 1, flexDirection: 'column-reverse', justifyContent: 'flex-start', padding: 24, paddingTop: 0},
  secondaryInColumn: {marginTop: 8},
});
