import {useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';

import {BottomModal} from '../../../components/modals/BottomModal';
import {RadioGroup} from '../../../components/rows/RadioGroup';
import {Button, Text} from '../../../uikit';

interface ResolveVehicleIssueDialogProps<Value> {
  issueName: string;
  options: {label: string; value: Value}[];
  isVisible: boolean;
  onClosePress: () => void;
  onConfirmPress: (value: Value) => void;
}

const intlIds = $tk.views.VehicleIssueDialog.Resolve;

/** Asks the worker which type of issue was resolved. The first option is preselected. */
export function ResolveVehicleIssueDialog<Value>({
  issueName,
  options,
  isVisible,
  onClosePress,
  onConfirmPress,
}: ResolveVehicleIssueDialogProps<Value>) {
  const [selected, setSelected] = useState(options[0]!.value);
  return (
    <BottomModal isVisible={isVisible} titleIntlId={intlIds.title} onClosePress={onClosePress}>
      <Text type="BodyMRegular" intlId={intlIds.message} intlValues={{issueName}} />
      <ScrollView style={styles.options}>
        <RadioGroup isLeftSide items={options} selected={selected} onSelect={setSelected} />
      </ScrollView>
      <Button
        intlId={$tk.actions.select}
        onPress={() => onConfirmPress(selected)}
        testID={$tid.screens.RepairVehicleInspectionReportScreen.selectIssueReason}
      />
    </BottomModal>
  );
}

const styles = StyleSheet.create({options: {flexGrow: 0, flexShrink: 1}});
