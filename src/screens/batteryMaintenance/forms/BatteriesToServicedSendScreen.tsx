import {useDispatch, useSelector} from 'react-redux';

import {
  dismissLoadBatteryRepairTypesErrorAction,
  loadBatteryRepairTypesAsyncAction,
} from '../../../rdx/batteryInventory/batteryStates/actions';
import {
  selectBatteriesToChangeApiPayload,
  selectBatteryRepairTypes,
  selectGetBatteryRepairTypesError,
} from '../../../rdx/batteryInventory/batteryStates/selectors';
import {useMount} from '../../../utils/hooks/useMount';
import {useSendToServicedAction} from '../useChangeBatteryStates';
import {BatteryStateChangeFormScreen} from './BatteryStateChangeFormScreen';

export function BatteriesToServicedSendScreen() {
  const dispatch = useDispatch();
  const batteries = useSelector(selectBatteriesToChangeApiPayload);
  const repairTypes = useSelector(selectBatteryRepairTypes);
  const loadError = useSelector(selectGetBatteryRepairTypesError);
  const send = useSendToServicedAction({cleanupOnUnmount: false});
  const dismissLoadError = () => dispatch(dismissLoadBatteryRepairTypesErrorAction());
  useMount(() => {
    // Reset an old error. On an earlier visit, the worker may have left without dismissing it.
    dismissLoadError();
    dispatch(loadBatteryRepairTypesAsyncAction.request());
  });
  return (
    <BatteryStateChangeFormScreen
      headingIntlId={$tk.views.BatteryInventorySendToServicedScreen.title}
      submitIntlId={$tk.global.batteryActions.completeService}
      successIntlIds={$tk.views.BatteryInventorySendToServicedSuccessDialog}
      options={repairTypes?.map(({id, name}) => ({value: id, label: name}))}
      isLoading={!repairTypes}
      loadError={loadError}
      onLoadErrorDismiss={dismissLoadError}
      onSubmit={(selected, comment) => send.action(batteries, selected, comment)}
      send={send}
    />
  );
}
