import {useState} from 'react';
import {View} from 'react-native';

import {BottomModal} from '../../components/modals/BottomModal';
import {RadioGroup} from '../../components/rows/RadioGroup';
import type {VehicleIssueCategory, VehicleIssueSubcategory} from '../../gen/didodoVazaz/records/VehicleIssueCategory';
import {Button, Text} from '../../uikit';
import {useLastDefinedValue} from '../../utils/hooks/useLastDefinedValue';

const intlIds = $tk.views.VehicleIssueDialog.Vandalism;
const ids = $tid.screens.RepairVehicleInspectionReportScreen;
const yesNoOptions = [
  {value: true, intlId: $tk.global.yes},
  {value: false, intlId: $tk.global.no},
];

interface IsVandalisedDialogProps {
  issueName: string;
  onConfirmPress: (isVandalised: boolean) => void;
  isVisible: boolean;
  onClosePress: () => void;
}

function IsVandalisedDialog({issueName, onConfirmPress, isVisible, onClosePress}: IsVandalisedDialogProps) {
  const [isVandalised, setIsVandalised] = useState(false);
  // Reset the answer, so that the dialog always opens with "No" selected.
  const reset = () => setIsVandalised(false);
  const close = () => {
    reset();
    onClosePress();
  };
  const confirm = () => {
    reset();
    onConfirmPress(isVandalised);
  };
  return (
    <BottomModal isVisible={isVisible} titleIntlId={intlIds.title} onClosePress={close}>
      <View testID={ids.vandalisedDialog}>
        <Text type="BodyMRegular" intlId={intlIds.message} intlValues={{issueName}} />
        <RadioGroup items={yesNoOptions} selected={isVandalised} onSelect={setIsVandalised} isLeftSide />
        <Button intlId={$tk.actions.select} onPress={confirm} testID={ids.vandalisedSelected} />
      </View>
    </BottomModal>
  );
}

interface VandalisedModalOptions {
  onDialogConfirm: (
    category: VehicleIssueCategory,
    subcategory: VehicleIssueSubcategory,
    isVandalised: boolean,
  ) => void;
}

/**
 * Asks whether an issue was caused by vandalism. Render `dialog` outside of scroll views, otherwise it would scroll
 * with their content.
 */
export function useIsVandalisedModal({onDialogConfirm}: VandalisedModalOptions) {
  const [issue, setIssue] = useState<{category: VehicleIssueCategory; subcategory: VehicleIssueSubcategory}>();
  // Keep showing the issue while the dialog slides out.
  const shownIssue = useLastDefinedValue(issue);
  const close = () => setIssue(undefined);
  const confirm = (isVandalised: boolean) => {
    if (!issue) return;
    onDialogConfirm(issue.category, issue.subcategory, isVandalised);
    close();
  };
  return {
    dialog: shownIssue && (
      <IsVandalisedDialog
        issueName={shownIssue.category.name}
        isVisible={issue !== undefined}
        onClosePress={close}
        onConfirmPress={confirm}
      />
    ),
    showDialog: (category: VehicleIssueCategory, subcategory: VehicleIssueSubcategory) =>
      setIssue({category, subcategory}),
  };
}
