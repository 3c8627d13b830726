import {useState} from 'react';
import {useIntl} from 'react-intl';
import {View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {FloatingAppBar} from '../../../components/screen/FloatingAppBar';
import {BatteryState} from '../../../gen/didodoVazaz/enums/BatteryState';
import {removeBatteryToChangeAction} from '../../../rdx/batteryInventory/batteryStates/actions';
import {
  selectBatteriesToChangeApiPayload,
  selectBatteriesToChangeIds,
} from '../../../rdx/batteryInventory/batteryStates/selectors';
import {usePreventReload} from '../../../utils/hooks/usePreventReload';
import {FooterWithSubmitButton} from '../FooterWithSubmitButton';
import {useSendToRecycleAction, useSendToServicedAction} from '../useChangeBatteryStates';
import {BatteriesBaseScanScreen} from './BatteriesBaseScanScreen';
import {ScannedBatteriesList} from './ScannedBatteriesList';

const intlIds = $tk.views.BatteryInventoryMaintenanceElectronicScanScreen;
const ids = $tid.screens.BatteryElectronicScanScreen;

const targetStateOptions = [
  {value: BatteryState.SERVICED, testID: ids.completeServiceSwitchButton},
  {value: BatteryState.RECYCLED, testID: ids.sendToRecycleSwitchButton},
];

const getStateActionIntlId = (state: BatteryState) =>
  state === BatteryState.SERVICED ? $tk.global.batteryActions.completeService : $tk.global.batteryActions.sendToRecycle;

/**
 * Lets the worker choose the target state. All batteries in the list move to the same state, so the state can't be
 * changed once a battery has been scanned.
 */
function useElectronicTechnicianSwitchSelector() {
  const {formatMessage} = useIntl();
  const [targetState, setTargetState] = useState<BatteryState>(BatteryState.SERVICED);
  const hasBatteries = useSelector(selectBatteriesToChangeIds).length > 0;
  const options = targetStateOptions.map(target => ({
    ...target,
    label: formatMessage({id: getStateActionIntlId(target.value)}),
  }));
  return {switchSelector: {options, onPress: setTargetState, disabled: hasBatteries}, targetState};
}

/**
 * Lets an electronic technician mark many batteries as serviced or recycled. Scanning continues while a request is in
 * flight.
 */
export function BatteryElectronicScanScreen() {
  const dispatch = useDispatch();
  const {switchSelector, targetState} = useElectronicTechnicianSwitchSelector();
  const batteries = useSelector(selectBatteriesToChangeApiPayload);
  usePreventReload(batteries.length > 0);
  const toServiced = useSendToServicedAction();
  const toRecycle = useSendToRecycleAction();
  const send = targetState === BatteryState.SERVICED ? toServiced : toRecycle;
  const actionIntlId = getStateActionIntlId(targetState);
  const startNextBatch = () => {
    send.batteries.forEach(({battery_id: batteryId}) => dispatch(removeBatteryToChangeAction({batteryId})));
    send.clearState();
  };
  return (
    <View style={{flex: 1}} testID={ids.view}>
      <BatteriesBaseScanScreen
        titleIntlId={intlIds.title}
        bottomSheetTitleIntlId={actionIntlId}
        scannerMessageIntlId={intlIds.scannerMessage}
        scannerMessageIntlValues={{targetState}}
        targetBatteriesState={targetState}
        switchSelector={switchSelector}
        scannerChildren={<FloatingAppBar headingIntlId={intlIds.title} leftButton="menu" />}
      >
        <ScannedBatteriesList send={send} />
        <FooterWithSubmitButton
          submitIntlId={actionIntlId}
          isInProgress={send.isInProgress}
          isDone={send.isDone}
          onSubmitPress={() => send.action(batteries, [])}
          onDonePress={startNextBatch}
        />
      </BatteriesBaseScanScreen>
      {send.errorDialog}
    </View>
  );
}
