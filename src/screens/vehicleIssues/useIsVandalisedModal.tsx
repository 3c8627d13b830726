import {useState} from 'react';
import {View} from 'react-native';

import {BottomModal} from '../../components/modals/BottomModal';
import {RadioGroup} from '../../components/rows/RadioGroup';
import type {VehicleIssueCategory, VehicleIssueSubcategory} from '../../gen/didodoVazaz/records/VehicleIssueCategory';
import {Button, Text} from '../../uikit';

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
  const resetAnd = (callback: () => void) => () => {
    setIsVandalised(false);
    callback();
  };
  return (
    <BottomModal isVisible={isVisible} titleIntlId={intlIds.title} onClosePress={resetAnd(onClosePress)}>
      <View testID={ids.vandalisedDialog}>
        <Text type="BodyMRegular" intlId={intlIds.message} intlValues={{issueName}} />
        <RadioGroup items={yesNoOptions} selected={isVandalised} onSelect={setIsVandalised} isLeftSide />
        <Button
          intlId={$tk.actions.select}
          onPress={resetAnd(() => onConfirmPress(isVandalised))}
          testID={ids.vandalisedSelected}
        />
      </View>
    </BottomModal>
  );
}

type CategoryAndSubcategory = [category: VehicleIssueCategory, subcategory: VehicleIssueSubcategory];

/**
 * Asks whether an issue was caused by vandalism. Render `dialog` outside of scroll views, otherwise it would scroll
 * with their content.
 */
export function useIsVandalisedModal({
  onDialogConfirm,
}: {
  onDialogConfirm: (...args: [...CategoryAndSubcategory, isVandalised: boolean]) => void;
}) {
  const [pending, setPending] = useState<{pair: CategoryAndSubcategory; isOpen: boolean}>();
  const close = () => setPending(current => current && {...current, isOpen: false});
  return {
    // The dialog stays mounted after closing, so that it can slide out.
    dialog: pending && (
      <IsVandalisedDialog
        issueName={pending.pair[0].name}
        isVisible={pending.isOpen}
        onClosePress={close}
        onConfirmPress={isVandalised => {
          if (!pending.isOpen) return;
          onDialogConfirm(...pending.pair, isVandalised);
          close();
        }}
      />
    ),
    showDialog: (...pair: CategoryAndSubcategory) => setPending({pair, isOpen: true}),
  };
}
