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
  // Each time it opens, the answer is "No" again.
  const endWith = (end: () => void) => () => {
    setIsVandalised(false);
    end();
  };
  return (
    <BottomModal isVisible={isVisible} titleIntlId={intlIds.title} onClosePress={endWith(onClosePress)}>
      <View testID={ids.vandalisedDialog}>
        <Text type="BodyMRegular" intlId={intlIds.message} intlValues={{issueName}} />
        <RadioGroup items={yesNoOptions} selected={isVandalised} onSelect={setIsVandalised} isLeftSide />
        <Button
          intlId={$tk.actions.select}
          onPress={endWith(() => onConfirmPress(isVandalised))}
          testID={ids.vandalisedSelected}
        />
      </View>
    </BottomModal>
  );
}

type CategoryAndSubcategory = [category: VehicleIssueCategory, subcategory: VehicleIssueSubcategory];

/** Asks whether an issue comes from vandalism. Place `dialog` beside what scrolls. */
export function useIsVandalisedModal({
  onDialogConfirm,
}: {
  onDialogConfirm: (...args: [...CategoryAndSubcategory, isVandalised: boolean]) => void;
}) {
  const [pending, setPending] = useState<{pair: CategoryAndSubcategory; isOpen: boolean}>();
  const close = () => setPending(current => current && {...current, isOpen: false});
  return {
    // It stays until it has slid out.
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
