import {useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';

import {Button} from '../../uikit';

interface ReportActionsProps {
  /** Accessibility label of the edit button, which shows only an icon. */
  editIntlId: string;
  onEdit: () => void;
  onConfirm: () => void;
}

/** Buttons that let a reviewer edit or confirm a pending report. */
export function ReportActions({editIntlId, onEdit, onConfirm}: ReportActionsProps) {
  const {formatMessage} = useIntl();
  return (
    <View style={styles.row}>
      <Button
        type="SecondarySmall"
        iconName="edit"
        iconSize={16}
        contentStyle={styles.edit}
        onPress={onEdit}
        accessibilityLabel={formatMessage({id: editIntlId})}
      />
      <Button type="PrimarySmall" intlId={$tk.global.confirm} contentStyle={styles.confirm} onPress={onConfirm} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 6, height: 32, marginTop: 8},
  edit: {width: 32, height: 32, paddingHorizontal: 0, paddingVertical: 0},
  confirm: {height: 32, paddingVertical: 0},
});
