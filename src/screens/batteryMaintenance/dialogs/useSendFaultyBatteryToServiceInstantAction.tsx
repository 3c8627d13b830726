import {useEffect, useState} from 'react';

import {BatteryIssueType} from '../../../gen/didodoVazaz/enums/BatteryIssueType';
import {BatteryState} from '../../../gen/didodoVazaz/enums/BatteryState';
import type {BatterySummary} from '../../../rdx/batteryInventory/batteryStates/types';
import {useLatestRef} from '../../../utils/hooks/useLatestRef';
import {useSendToServiceAction} from '../useChangeBatteryStates';
import {ConfirmBatteryStateChangeDialog} from './ConfirmBatteryStateChangeDialog';

const targetStatesForFaultyBatteries: BatteryState[] = [BatteryState.SERVICED, BatteryState.RECYCLED];

/** Offers to send a faulty battery to service instead of moving it to the screen's target state. */
export function useSendFaultyBatteryToServiceInstantAction() {
  const [faulty, setFaulty] = useState<BatterySummary | null>(null);
  const request = useSendToServiceAction();
  const {isDone, isInProgress, errorDialog, isFailureDismissed} = request;
  const hasFailed = !!errorDialog;
  const latest = useLatestRef(request);
  useEffect(() => {
    if (!isDone && !hasFailed) return;
    const {batteries, clearState} = latest.current;
    // Close the dialog only if it still shows the battery that was sent. The worker may have canceled it and scanned
    // another faulty battery since.
    setFaulty(current =>
      batteries.some(sent => sent.battery_id === current?.battery_state.battery_id) ? null : current,
    );
    if (!hasFailed) clearState();
  }, [isDone, hasFailed, latest]);

  const action = (summary: BatterySummary, targetState: BatteryState): boolean => {
    if (!summary.is_battery_faulty || targetStatesForFaultyBatteries.includes(targetState)) return false;
    setFaulty(summary);
    return true;
  };
  const sendToService = ({battery_state: {battery_id, version}}: BatterySummary) =>
    request.action([{battery_id, state_version: version}], [BatteryIssueType.FAULTY]);
  const confirmDialog = faulty && (
    <ConfirmBatteryStateChangeDialog
      intlIds={$tk.views.BatteryInventorySendFaultyBatteryToServiceDialog}
      actionIntlId={$tk.global.batteryActions.sendToService}
      batteryId={faulty.battery_state.battery_id}
      onActionPress={() => sendToService(faulty)}
      onCancelPress={() => setFaulty(null)}
      inProgress={isInProgress}
    />
  );
  return {action, dialog: errorDialog ?? confirmDialog, isFailureDismissed};
}
