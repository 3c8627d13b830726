import {useSelector} from 'react-redux';

import {FloatingAppBar} from '../../../components/screen/FloatingAppBar';
import {BatteryState} from '../../../gen/didodoVazaz/enums/BatteryState';
import {selectBatteriesToChangeApiPayload} from '../../../rdx/batteryInventory/batteryStates/selectors';
import {FooterWithSubmitButton} from '../FooterWithSubmitButton';
import {usePutOnHoldAction, useSendToChargeAction} from '../useSendAction';
import {BatteriesBaseScanScreen} from './BatteriesBaseScanScreen';
import {ScannedBatteriesList} from './ScannedBatteriesList';

interface BatteriesSendScanScreenProps {
  texts: {title: string; scannerMessage: string};
  submitIntlId: string;
  targetState: BatteryState;
  send: ReturnType<typeof useSendToChargeAction>;
}

/** Sends all scanned batteries to one state, then is done. */
function BatteriesSendScanScreen({texts, submitIntlId, targetState, send}: BatteriesSendScanScreenProps) {
  const batteries = useSelector(selectBatteriesToChangeApiPayload);
  return (
    <>
      <BatteriesBaseScanScreen
        titleIntlId={texts.title}
        scannerMessageIntlId={texts.scannerMessage}
        targetBatteriesState={targetState}
        isScannerEnabled={!send.isInProgress && !send.isDone}
        scannerChildren={<FloatingAppBar headingIntlId={texts.title} />}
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

export const BatteriesToChargeScanScreen = () => (
  <BatteriesSendScanScreen
    texts={$tk.views.BatteryInventoryBatteriesToChargeScanScreen}
    submitIntlId={$tk.global.batteryActions.sendToCharge}
    targetState={BatteryState.BEING_CHARGED}
    send={useSendToChargeAction()}
  />
);

export const BatteriesToHoldScanScreen = () => (
  <BatteriesSendScanScreen
    texts={$tk.views.BatteryInventoryBatteriesToHoldScanScreen}
    submitIntlId={$tk.global.batteryActions.putOnHold}
    targetState={BatteryState.BEING_ON_HOLD}
    send={usePutOnHoldAction()}
  />
);
