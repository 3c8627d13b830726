import {useNavigation} from '@react-navigation/native';
import {type ReactElement, useEffect, useState} from 'react';
import {useIntl} from 'react-intl';
import {useDispatch, useSelector} from 'react-redux';

import {
  CompleteServiceIcon,
  PutOnHoldIcon,
  SendToChargeIcon,
  SendToRecycleIcon,
  SendToServiceIcon,
} from '../../../components/battery/batteryIcons';
import {BatteryState} from '../../../gen/didodoVazaz/enums/BatteryState';
import {
  addBatteryToChangeAction,
  clearBatteriesToChangeAction,
} from '../../../rdx/batteryInventory/batteryStates/actions';
import {selectBatteriesToChangeApiPayload} from '../../../rdx/batteryInventory/batteryStates/selectors';
import type {BatteryDetails} from '../../../rdx/batteryInventory/batteryStates/types';
import {useLatestRef} from '../../../utils/hooks/useLatestRef';
import {useUnmount} from '../../../utils/hooks/useUnmount';
import {ConfirmBatteryStateChangeDialog} from '../dialogs/ConfirmBatteryStateChangeDialog';
import {
  usePutOnHoldAction,
  useSendToChargeAction,
  useSendToRecycleAction,
  useSendToServiceAction,
  useSendToServicedAction,
} from '../useChangeBatteryStates';

export interface BatteryActionButtonProps {
  icon: ReactElement;
  text: string;
  onPress: () => void;
}

const actionIntlIds = $tk.global.batteryActions;

/** Listed in the order of the buttons. Actions without a `form` only ask the worker for confirmation. */
const batteryActionDefinitions = [
  {state: BatteryState.BEING_CHARGED, intlId: actionIntlIds.sendToCharge, Icon: SendToChargeIcon},
  {
    state: BatteryState.SENT_TO_SERVICE,
    intlId: actionIntlIds.sendToService,
    Icon: SendToServiceIcon,
    form: 'BatteryMaintenanceToServiceSendScreen',
    isForFaulty: true,
  },
  {
    state: BatteryState.SERVICED,
    intlId: actionIntlIds.completeService,
    Icon: CompleteServiceIcon,
    form: 'BatteryMaintenanceToServicedSendScreen',
    isForFaulty: true,
  },
  {state: BatteryState.BEING_ON_HOLD, intlId: actionIntlIds.putOnHold, Icon: PutOnHoldIcon},
  {
    state: BatteryState.RECYCLED,
    intlId: actionIntlIds.sendToRecycle,
    Icon: SendToRecycleIcon,
    form: 'BatteryMaintenanceToRecycleSendScreen',
  },
] as const;

type BatteryTargetState = (typeof batteryActionDefinitions)[number]['state'];

interface BatteryActionsOptions {
  battery?: BatteryDetails | null;
  /** Called when the battery has moved to the target state, either from here or from a form on top of this screen. */
  onDone: (target: BatteryTargetState) => void;
}

export function useBatteryActions({battery, onDone}: BatteryActionsOptions) {
  const dispatch = useDispatch();
  const {navigate} = useNavigation();
  const {formatMessage} = useIntl();
  const batteries = useSelector(selectBatteriesToChangeApiPayload);
  const [target, setTarget] = useState<BatteryTargetState | null>(null);
  const toCharge = useSendToChargeAction();
  const toHold = usePutOnHoldAction();
  const sends = {
    [BatteryState.BEING_CHARGED]: toCharge,
    [BatteryState.SENT_TO_SERVICE]: useSendToServiceAction(),
    [BatteryState.SERVICED]: useSendToServicedAction(),
    [BatteryState.BEING_ON_HOLD]: toHold,
    [BatteryState.RECYCLED]: useSendToRecycleAction(),
  };
  const send = target && sends[target];
  const isInProgress = !!send?.isInProgress;
  const isDone = !!send?.isSuccessful;
  const batteryId = battery?.battery_state.battery_id;

  const resetRequests = () => {
    setTarget(null);
    Object.values(sends).forEach(({clearState}) => clearState());
  };
  const latest = useLatestRef({target, onDone, resetRequests});
  useEffect(() => {
    if (!batteryId) return;
    dispatch(clearBatteriesToChangeAction());
    latest.current.resetRequests();
  }, [batteryId, dispatch, latest]);
  useEffect(() => {
    // Store the battery again after each reload, because the next request has to include its current version.
    if (battery) dispatch(addBatteryToChangeAction(battery));
  }, [battery, dispatch]);
  useUnmount(() => dispatch(clearBatteriesToChangeAction()));
  useEffect(() => {
    const {target: reachedState, onDone: notifyDone} = latest.current;
    if (!isDone || !batteryId || !reachedState) return;
    setTarget(null);
    notifyDone(reachedState);
  }, [isDone, batteryId, latest]);

  const actions = batteryActionDefinitions
    .filter(
      ({state, ...rest}) =>
        battery?.allowed_states?.includes(state) && (!battery.is_battery_faulty || 'isForFaulty' in rest),
    )
    .map(({state, intlId, Icon, ...rest}): BatteryActionButtonProps => ({
      icon: <Icon />,
      text: formatMessage({id: intlId}),
      onPress: () => {
        // Reset the result of an earlier attempt. Otherwise, it would be shown again.
        if (sends[state].isDone) sends[state].clearState();
        setTarget(state);
        if ('form' in rest) navigate(rest.form);
      },
    }));

  const confirm = {
    batteryId: batteryId ?? '',
    inProgress: isInProgress,
    // Don't allow canceling while the request is in flight. Canceling resets `target`, and the result would never be
    // shown.
    onCancelPress: isInProgress ? undefined : () => setTarget(null),
  };
  // Hide the dialog if a reload shows that the battery can't move to the target state, for example because it has
  // already been moved.
  const isAllowed = !!target && !!battery?.allowed_states?.includes(target);
  const confirmDialog =
    !batteryId || isDone || !isAllowed ? null : target === BatteryState.BEING_CHARGED ? (
      <ConfirmBatteryStateChangeDialog
        {...confirm}
        intlIds={$tk.views.BatteryInventorySendBatteryToChargeDialog}
        actionIntlId={actionIntlIds.sendToCharge}
        onActionPress={() => toCharge.action(batteries)}
      />
    ) : target === BatteryState.BEING_ON_HOLD ? (
      <ConfirmBatteryStateChangeDialog
        {...confirm}
        intlIds={$tk.views.BatteryInventoryPutBatteryOnHoldDialog}
        actionIntlId={actionIntlIds.putOnHold}
        onActionPress={() => toHold.action(batteries)}
      />
    ) : null;
  return {actions, isInProgress, dialog: send?.errorDialog || confirmDialog, resetRequests};
}
