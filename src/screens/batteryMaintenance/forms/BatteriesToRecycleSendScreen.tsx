import {useDispatch, useSelector} from 'react-redux';

import {
  dismissLoadBatteryRecycleReasonsErrorAction,
  loadBatteryRecycleReasonsAsyncAction,
} from '../../../rdx/batteryInventory/batteryStates/actions';
import {
  selectBatteriesToChangeApiPayload,
  selectBatteryRecycleReasons,
  selectGetBatteryRecycleReasonsError,
} from '../../../rdx/batteryInventory/batteryStates/selectors';
import {useMount} from '../../../utils/hooks/useMount';
import {useSendToRecycleAction} from '../useChangeBatteryStates';
import {BatteryStateChangeFormScreen} from './BatteryStateChangeFormScreen';

export function BatteriesToRecycleSendScreen() {
  const dispatch = useDispatch();
  const batteries = useSelector(selectBatteriesToChangeApiPayload);
  const recycleReasons = useSelector(selectBatteryRecycleReasons);
  const loadError = useSelector(selectGetBatteryRecycleReasonsError);
  const send = useSendToRecycleAction({cleanupOnUnmount: false});
  const dismissLoadError = () => dispatch(dismissLoadBatteryRecycleReasonsErrorAction());
  useMount(() => {
    // Reset an old error. On an earlier visit, the worker may have left without dismissing it.
    dismissLoadError();
    dispatch(loadBatteryRecycleReasonsAsyncAction.request());
  });
  return (
    <BatteryStateChangeFormScreen
      headingIntlId={$tk.views.BatteryInventoryBatteriesToRecycleSendScreen.title}
      submitIntlId={$tk.global.batteryActions.sendToRecycle}
      successIntlIds={$tk.views.BatteryInventorySendToRecycleSuccessDialog}
      options={recycleReasons?.map(({id, name}) => ({value: id, label: name}))}
      isLoading={!recycleReasons}
      loadError={loadError}
      onLoadErrorDismiss={dismissLoadError}
      onSubmit={(selected, comment) => send.action(batteries, selected, comment)}
      send={send}
    />
  );
}
