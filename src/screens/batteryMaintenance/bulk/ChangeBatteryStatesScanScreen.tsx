import {useSelector} from 'react-redux';

import {FloatingAppBar} from '../../../components/screen/FloatingAppBar';
import {BatteryState} from '../../../gen/didodoVazaz/enums/BatteryState';
import {selectBatteriesToChangeApiPayload} from '../../../rdx/batteryInventory/batteryStates/selectors';
import {FooterWithSubmitButton} from '../FooterWithSubmitButton';
import {usePutOnHoldAction, useSendToChargeAction} from '../useChangeBatteryStates';
import {BatteriesBaseScanScreen} from './BatteriesBaseScanScreen';
import {ScannedBatteriesList} from './ScannedBatteriesList';

interface ChangeBatteryStatesScanScreenProps {
  intlIds: {title: string; scannerMessage: string};
  submitIntlId: string;
  targetState: BatteryState;
  send: ReturnType<typeof useSendToChargeAction>;
}

/** Lets the worker scan batteries and move all of them to the same state. */
function ChangeBatteryStatesScanScreen({intlIds, submitIntlId, targetState, send}: ChangeBatteryStatesScanScreenProps) {
  const batteries = useSelector(selectBatteriesToChangeApiPayload);
  return (
    <>
      <BatteriesBaseScanScreen
        titleIntlId={intlIds.title}
        scannerMessageIntlId={intlIds.scannerMessage}
        targetBatteriesState={targetState}
        isScannerEnabled={!send.isInProgress && !send.isDone}
        scannerChildren={<FloatingAppBar headingIntlId={intlIds.title} />}
      >
        <ScannedBatteriesList send={send} />
        <FooterWithSubmitButton
          submitIntlId={submitIntlId}
          isInProgress={send.isInProgress}
          isDone={send.isDone}
          onSubmitPress={() => send.action(batteries)}
        />
      </BatteriesBaseScanScreen>
      {send.errorDialog}
    </>
  );
}

export function BatteriesToChargeScanScreen() {
  const send = useSendToChargeAction();
  return (
    <ChangeBatteryStatesScanScreen
      intlIds={$tk.views.BatteryInventoryBatteriesToChargeScanScreen}
      submitIntlId={$tk.global.batteryActions.sendToCharge}
      targetState={BatteryState.BEING_CHARGED}
      send={send}
    />
  );
}

export function BatteriesToHoldScanScreen() {
  const send = usePutOnHoldAction();
  return (
    <ChangeBatteryStatesScanScreen
      intlIds={$tk.views.BatteryInventoryBatteriesToHoldScanScreen}
      submitIntlId={$tk.global.batteryActions.putOnHold}
      targetState={BatteryState.BEING_ON_HOLD}
      send={send}
    />
  );
}
