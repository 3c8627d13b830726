import {useState} from 'react';
import {useIntl} from 'react-intl';

import {ErrorDialog} from '../../../components/dialogs/ErrorDialog';
import type {BatteryState} from '../../../gen/didodoVazaz/enums/BatteryState';
import {getValueTextId} from '../../../i18n/getValueTextId';
import type {BatterySummary} from '../../../rdx/batteryInventory/batteryStates/types';

interface NotAllowedBatteryTargetStateDialogProps {
  batteryId: string;
  batteryState: BatteryState;
  targetBatteryState: BatteryState;
  onOkPress: () => void;
}

function NotAllowedBatteryTargetStateDialog({
  batteryId,
  batteryState,
  targetBatteryState,
  onOkPress,
}: NotAllowedBatteryTargetStateDialogProps) {
  const {formatMessage} = useIntl();
  const texts = $tk.views.NotAllowedBatteryTargetStateDialog;
  const nameState = (state: BatteryState) => formatMessage({id: getValueTextId($tk.global.batteryStates, state)});
  return (
    <ErrorDialog
      isVisible
      errorTitleIntl={texts.title}
      errorMessage={formatMessage(
        {id: texts.message},
        {batteryId, batteryState: nameState(batteryState), targetBatteryState: nameState(targetBatteryState)},
      )}
      buttonIntl={$tk.actions.ok}
      onDialogButtonPress={onOkPress}
    />
  );
}

/** Refuses a battery that may not become what the screen makes of it. */
export function useAllowedTargetStateCheck(targetBatteryState: BatteryState) {
  const [refused, setRefused] = useState<BatterySummary | null>(null);
  const check = (summary?: BatterySummary | null): boolean => {
    if (!summary || summary.allowed_states.includes(targetBatteryState)) return true;
    setRefused(summary);
    return false;
  };
  const dialog = refused && (
    <NotAllowedBatteryTargetStateDialog
      batteryId={refused.battery_state.battery_id}
      batteryState={refused.battery_state.state}
      targetBatteryState={targetBatteryState}
      onOkPress={() => setRefused(null)}
    />
  );
  return {check, dialog};
}
