import {type ComponentProps} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {UnknownAction} from 'redux';

import {LoadingOverlay} from '../../../components/modals/LoadingOverlay';
import type {BatteryOption, BatteryToChange} from '../../../gen/didodoVazaz/records/Battery';
import {
  dismissLoadBatteryRecycleReasonsErrorAction,
  dismissLoadBatteryRepairTypesErrorAction,
  loadBatteryRecycleReasonsAsyncAction,
  loadBatteryRepairTypesAsyncAction,
} from '../../../rdx/batteryInventory/batteryStates/actions';
import {
  selectBatteriesToChangeApiPayload,
  selectBatteryRecycleReasons,
  selectBatteryRepairTypes,
  selectGetBatteryRecycleReasonsError,
  selectGetBatteryRepairTypesError,
} from '../../../rdx/batteryInventory/batteryStates/selectors';
import {useMount} from '../../../utils/hooks/useMount';
import {
  type ChangeBatteryStatesRequestStatus,
  useSendToRecycleAction,
  useSendToServicedAction,
} from '../useChangeBatteryStates';
import {BatteryOptionSelect, BatteryOptionsForm} from './BatteryOptionsForm';
import {BatteryStateChangeFormLayout, keepStateOnUnmountOptions} from './BatteryStateChangeFormLayout';

interface BatteryStateChangeFormScreenProps extends Pick<
  ComponentProps<typeof BatteryStateChangeFormLayout>,
  'headingIntlId' | 'successIntlIds' | 'loadError'
> {
  options: BatteryOption[] | null;
  loadAction: UnknownAction;
  dismissErrorAction: UnknownAction;
  submitIntlId: string;
  send: ChangeBatteryStatesRequestStatus & {
    action: (batteries: BatteryToChange[], ids: string[], comment: string) => void;
  };
}

/** Form whose options come from the server and are the same for all batteries. */
function BatteryStateChangeFormScreen({
  options,
  loadAction,
  dismissErrorAction,
  submitIntlId,
  send,
  ...screen
}: BatteryStateChangeFormScreenProps) {
  const dispatch = useDispatch();
  const batteries = useSelector(selectBatteriesToChangeApiPayload);
  const dismissError = () => dispatch(dismissErrorAction);
  useMount(() => {
    // Reset an old error. On an earlier visit, the worker may have left without dismissing it.
    dismissError();
    dispatch(loadAction);
  });
  return (
    <BatteryStateChangeFormLayout {...screen} send={send} onLoadErrorDismiss={dismissError}>
      {isSubmitted =>
        options ? (
          <BatteryOptionsForm<string>
            isSubmitted={isSubmitted}
            renderSelect={props => <BatteryOptionSelect {...props} options={options} />}
            submitIntlId={submitIntlId}
            onSubmit={(ids, comment) => send.action(batteries, ids, comment)}
          />
        ) : (
          <LoadingOverlay />
        )
      }
    </BatteryStateChangeFormLayout>
  );
}

export const BatteriesToServicedSendScreen = () => (
  <BatteryStateChangeFormScreen
    headingIntlId={$tk.views.BatteryInventorySendToServicedScreen.title}
    successIntlIds={$tk.views.BatteryInventorySendToServicedSuccessDialog}
    options={useSelector(selectBatteryRepairTypes)}
    loadError={useSelector(selectGetBatteryRepairTypesError)}
    loadAction={loadBatteryRepairTypesAsyncAction.request()}
    dismissErrorAction={dismissLoadBatteryRepairTypesErrorAction()}
    submitIntlId={$tk.global.batteryActions.completeService}
    send={useSendToServicedAction(keepStateOnUnmountOptions)}
  />
);

export const BatteriesToRecycleSendScreen = () => (
  <BatteryStateChangeFormScreen
    headingIntlId={$tk.views.BatteryInventoryBatteriesToRecycleSendScreen.title}
    successIntlIds={$tk.views.BatteryInventorySendToRecycleSuccessDialog}
    options={useSelector(selectBatteryRecycleReasons)}
    loadError={useSelector(selectGetBatteryRecycleReasonsError)}
    loadAction={loadBatteryRecycleReasonsAsyncAction.request()}
    dismissErrorAction={dismissLoadBatteryRecycleReasonsErrorAction()}
    submitIntlId={$tk.global.batteryActions.sendToRecycle}
    send={useSendToRecycleAction(keepStateOnUnmountOptions)}
  />
);
