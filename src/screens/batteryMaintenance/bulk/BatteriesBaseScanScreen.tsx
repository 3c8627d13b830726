import {useEffect, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import type {BatteryState} from '../../../gen/didodoVazaz/enums/BatteryState';
import {
  addBatteryToChangeAction,
  clearBatteriesToChangeAction,
  clearBatterySummaryAction,
  dismissLoadBatterySummaryErrorAction,
  loadBatterySummaryAsyncAction,
} from '../../../rdx/batteryInventory/batteryStates/actions';
import {
  selectBatteriesToChange,
  selectBatterySummary,
  selectBatterySummaryLoadError,
  selectBatterySummaryLoading,
} from '../../../rdx/batteryInventory/batteryStates/selectors';
import type {BatterySummary} from '../../../rdx/batteryInventory/batteryStates/types';
import type {RootState} from '../../../rdx/rootState';
import {useLatestRef} from '../../../utils/hooks/useLatestRef';
import {useUnmount} from '../../../utils/hooks/useUnmount';
import {useAllowedTargetStateCheck} from '../dialogs/useAllowedTargetStateCheck';
import {useSendFaultyBatteryToServiceInstantAction} from '../dialogs/useSendFaultyBatteryToServiceInstantAction';
import {useIsBatterySent} from '../useIsBatterySent';
import {BatteryQrScannerOverlay, type BatteryQrScannerOverlayProps} from './BatteryQrScannerOverlay';

interface BatteriesBaseScanScreenProps<SwitchValue> extends Omit<
  BatteryQrScannerOverlayProps<SwitchValue>,
  'isCodeFinished' | 'onBatteryScan' | 'isInProgress' | 'scannedCount'
> {
  targetBatteriesState: BatteryState;
}

/** Looks up each scanned battery and adds it to the list if it can move to the target state. */
export function BatteriesBaseScanScreen<SwitchValue>({
  targetBatteriesState,
  ...overlay
}: BatteriesBaseScanScreenProps<SwitchValue>) {
  const dispatch = useDispatch();
  const [code, setCode] = useState<string | null>(null);
  const listed = useSelector(selectBatteriesToChange);
  // The code on a label can differ from the battery's ID.
  const listedCodes = listed.flatMap(({scanned_code, battery_state: {battery_id}}) => [scanned_code, battery_id]);
  const summary = useSelector((state: RootState) => selectBatterySummary(state, code));
  const isLoading = useSelector((state: RootState) => selectBatterySummaryLoading(state, code));
  const error = useSelector((state: RootState) => selectBatterySummaryLoadError(state, code));
  const targetCheck = useAllowedTargetStateCheck(targetBatteriesState);
  const faultyAction = useSendFaultyBatteryToServiceInstantAction();
  const isBatterySent = useIsBatterySent(summary, targetBatteriesState);

  const handleFoundBattery = useLatestRef((found: BatterySummary) => {
    const isListed = listedCodes.includes(found.battery_state.battery_id);
    // Both checks open a dialog if the battery can't be added.
    if (!isListed && targetCheck.check(found) && !faultyAction.action(found, targetBatteriesState)) {
      dispatch(addBatteryToChangeAction(found));
    }
    dispatch(clearBatterySummaryAction());
    setCode(null);
  });
  useEffect(() => {
    if (summary) handleFoundBattery.current(summary);
  }, [summary, handleFoundBattery]);
  useUnmount(() => {
    dispatch(clearBatteriesToChangeAction());
    dispatch(clearBatterySummaryAction());
  });

  const scan = (scannedCode: string) => {
    if (scannedCode === code || listedCodes.includes(scannedCode)) return;
    setCode(scannedCode);
    dispatch(loadBatterySummaryAsyncAction.request({scannedCode}));
  };
  const dismissError = () => {
    setCode(null);
    dispatch(dismissLoadBatterySummaryErrorAction());
  };
  return (
    <>
      <BatteryQrScannerOverlay
        {...overlay}
        // Disable the scanner while a dialog is open. Otherwise, the next scanned battery would replace the dialog, and
        // the worker might never find out that the previous battery isn't in the list.
        isScannerEnabled={overlay.isScannerEnabled !== false && !targetCheck.dialog && !faultyAction.dialog && !error}
        // If a battery couldn't be sent to service, the worker has to scan its label again to retry.
        isCodeFinished={label => !faultyAction.isFailureDismissed && isBatterySent(label)}
        onBatteryScan={scan}
        isInProgress={isLoading}
        scannedCount={listed.length}
      />
      {targetCheck.dialog || faultyAction.dialog || <DismissibleErrorDialog error={error} onDismiss={dismissError} />}
    </>
  );
}
