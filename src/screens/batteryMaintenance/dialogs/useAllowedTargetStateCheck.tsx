import {useState} from 'react';
import {useIntl} from 'react-intl';

import {ErrorDialog} from '../../../components/dialogs/ErrorDialog';
import type {BatteryState} from '../../../gen/didodoVazaz/enums/BatteryState';
import {getBackendValueMessageId} from '../../../i18n/getBackendValueMessageId';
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
  const intlIds = $tk.views.NotAllowedBatteryTargetStateDialog;
  const getStateName = (state: BatteryState) =>
    formatMessage({id: getBackendValueMessageId($tk.global.batteryStates, state)});
  return (
    <ErrorDialog
      isVisible
      errorTitleIntl={intlIds.title}
      errorMessage={formatMessage(
        {id: intlIds.message},
        {batteryId, batteryState: getStateName(batteryState), targetBatteryState: getStateName(targetBatteryState)},
      )}
      buttonIntl={$tk.actions.ok}
      onDialogButtonPress={onOkPress}
    />
  );
}

/**
 * Returns a function that checks whether a battery can move to the target state, and a dialog that explains why a
 * battery was rejected. The caller must render the dialog.
 */
export function useAllowedTargetStateCheck(targetBatteryState: BatteryState) {
  const [rejected, setRejected] = useState<BatterySummary | null>(null);
  const check = (summary?: BatterySummary | null): boolean => {
    if (!summary || summary.allowed_states.includes(targetBatteryState)) return true;
    setRejected(summary);
    return false;
  };
  const dialog = rejected && (
    <NotAllowedBatteryTargetStateDialog
      batteryId={rejected.battery_state.battery_id}
      batteryState={rejected.battery_state.state}
      targetBatteryState={targetBatteryState}
      onOkPress={() => setRejected(null)}
    />
  );
  return {check, dialog};
}
