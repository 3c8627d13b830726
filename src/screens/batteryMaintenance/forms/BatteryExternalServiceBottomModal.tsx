import {useState} from 'react';

import {BottomModal} from '../../../components/modals/BottomModal';
import {RadioGroup} from '../../../components/rows/RadioGroup';
import {Button} from '../../../uikit';

interface BatteryExternalServiceBottomModalProps {
  isVisible: boolean;
  onBackPress: () => void;
  /** Called with true if the battery can be repaired locally. */
  onConfirm: (isRepairableLocally: boolean) => void;
}

const yesNoOptions = [
  {value: true, intlId: $tk.global.yes},
  {value: false, intlId: $tk.global.no},
];

/** Asks whether the battery can be repaired locally. The last answer is preselected the next time. */
export function BatteryExternalServiceBottomModal({
  isVisible,
  onBackPress,
  onConfirm,
}: BatteryExternalServiceBottomModalProps) {
  const [isRepairableLocally, setIsRepairableLocally] = useState(true);
  return (
    <BottomModal
      isVisible={isVisible}
      titleIntlId={$tk.views.BatteryLocalFixBottomModal.title}
      onBackPress={onBackPress}
    >
      <RadioGroup items={yesNoOptions} selected={isRepairableLocally} onSelect={setIsRepairableLocally} isLeftSide />
      <Button intlId={$tk.actions.select} onPress={() => onConfirm(isRepairableLocally)} />
    </BottomModal>
  );
}
