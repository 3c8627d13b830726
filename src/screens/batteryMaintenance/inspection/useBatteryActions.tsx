import {useNavigation} from '@react-navigation/native';
import {type ComponentType, type ReactElement, useEffect, useState} from 'react';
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
  type ChangeBatteryStatesRequestStatus,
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

interface BatteryAction {
  targetState: BatteryState;
  intlId: string;
  Icon: ComponentType;
  /** Other actions are only offered for batteries that aren't faulty. */
  isForFaulty?: boolean;
  request: ChangeBatteryStatesRequestStatus;
  /** Screen that asks for details and then sends the request. */
  form?:
    | 'BatteryMaintenanceToServiceSendScreen'
    | 'BatteryMaintenanceToServicedSendScreen'
    | 'BatteryMaintenanceToRecycleSendScreen';
  /** Set if the worker only has to confirm the action. */
  confirmation?: {intlIds: {title: string; message: string}; onConfirm: () => void};
}

const actionIntlIds = $tk.global.batteryActions;

interface BatteryActionsOptions {
  battery?: BatteryDetails | null;
  /** Called when the battery has moved to the target state, either from here or from a form on top of this screen. */
  onDone: (targetState: BatteryState) => void;
}

export function useBatteryActions({battery, onDone}: BatteryActionsOptions) {
  const dispatch = useDispatch();
  const {navigate} = useNavigation();
  const {formatMessage} = useIntl();
  const batteries = useSelector(selectBatteriesToChangeApiPayload);
  const [target, setTarget] = useState<BatteryState | null>(null);
  const toCharge = useSendToChargeAction();
  const toHold = usePutOnHoldAction();
  const toService = useSendToServiceAction();
  const toServiced = useSendToServicedAction();
  const toRecycle = useSendToRecycleAction();

  // In the order of the buttons.
  const batteryActions: BatteryAction[] = [
    {
      targetState: BatteryState.BEING_CHARGED,
      intlId: actionIntlIds.sendToCharge,
      Icon: SendToChargeIcon,
      request: toCharge,
      confirmation: {
        intlIds: $tk.views.BatteryInventorySendBatteryToChargeDialog,
        onConfirm: () => toCharge.action(batteries),
      },
    },
    {
      targetState: BatteryState.SENT_TO_SERVICE,
      intlId: actionIntlIds.sendToService,
      Icon: SendToServiceIcon,
      isForFaulty: true,
      request: toService,
      form: 'BatteryMaintenanceToServiceSendScreen',
    },
    {
      targetState: BatteryState.SERVICED,
      intlId: actionIntlIds.completeService,
      Icon: CompleteServiceIcon,
      isForFaulty: true,
      request: toServiced,
      form: 'BatteryMaintenanceToServicedSendScreen',
    },
    {
      targetState: BatteryState.BEING_ON_HOLD,
      intlId: actionIntlIds.putOnHold,
      Icon: PutOnHoldIcon,
      request: toHold,
      confirmation: {
        intlIds: $tk.views.BatteryInventoryPutBatteryOnHoldDialog,
        onConfirm: () => toHold.action(batteries),
      },
    },
    {
      targetState: BatteryState.RECYCLED,
      intlId: actionIntlIds.sendToRecycle,
      Icon: SendToRecycleIcon,
      request: toRecycle,
      form: 'BatteryMaintenanceToRecycleSendScreen',
    },
  ];
  const chosen = batteryActions.find(({targetState}) => targetState === target);
  const isInProgress = !!chosen?.request.isInProgress;
  const isDone = !!chosen?.request.isSuccessful;
  const batteryId = battery?.battery_state.battery_id;

  const resetRequests = () => {
    setTarget(null);
    batteryActions.forEach(({request}) => request.clearState());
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

  const isAllowed = ({targetState}: BatteryAction) => !!battery?.allowed_states?.includes(targetState);
  const buttons = batteryActions
    .filter(action => isAllowed(action) && (action.isForFaulty || !battery?.is_battery_faulty))
    .map(({targetState, intlId, Icon, request, form}): BatteryActionButtonProps => ({
      icon: <Icon />,
      text: formatMessage({id: intlId}),
      onPress: () => {
        // Reset the result of an earlier attempt. Otherwise, it would be shown again.
        if (request.isDone) request.clearState();
        setTarget(targetState);
        if (form) navigate(form);
      },
    }));

  // Hide the dialog if a reload shows that the battery can't move to the target state, for example because it has
  // already been moved.
  const confirmDialog = batteryId && chosen?.confirmation && isAllowed(chosen) && !isDone && (
    <ConfirmBatteryStateChangeDialog
      intlIds={chosen.confirmation.intlIds}
      actionIntlId={chosen.intlId}
      batteryId={batteryId}
      inProgress={isInProgress}
      onActionPress={chosen.confirmation.onConfirm}
      // Don't allow canceling while the request is in flight. Canceling resets `target`, and the result would never
      // be shown.
      onCancelPress={isInProgress ? undefined : () => setTarget(null)}
    />
  );
  return {actions: buttons, isInProgress, dialog: chosen?.request.errorDialog || confirmDialog, resetRequests};
}
