import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import type {BatteryIssueType} from '../../gen/didodoVazaz/enums/BatteryIssueType';
import type {BatteryToChange} from '../../gen/didodoVazaz/records/Battery';
import {
  clearPutBatteriesOnHoldAction,
  clearSendBatteriesToChargeAction,
  clearSendBatteriesToRecycleAction,
  clearSendBatteriesToServiceAction,
  clearSendBatteriesToServicedAction,
  putBatteriesOnHoldAsyncAction,
  sendBatteriesToChargeAsyncAction,
  sendBatteriesToRecycleAsyncAction,
  sendBatteriesToServiceAsyncAction,
  sendBatteriesToServicedAsyncAction,
} from '../../rdx/batteryInventory/batteryStates/actions';
import {
  type ChangeBatteryStatesOperationName,
  selectChangeBatteryStatesSlice,
} from '../../rdx/batteryInventory/batteryStates/selectors';
import type {ChangeBatteryStatesRequest} from '../../rdx/batteryInventory/batteryStates/types';
import type {ActionCreator} from '../../rdx/helpers/actions';
import {NetworkRequestState} from '../../rdx/helpers/requestState';
import type {RootState} from '../../rdx/rootState';
import {useUnmount} from '../../utils/hooks/useUnmount';
import {FailedBatteriesDialog} from './dialogs/FailedBatteriesDialog';

interface ChangeBatteryStatesOptions {
  /** Set this to false in forms, because the screen behind them handles the result. */
  cleanupOnUnmount?: boolean;
}

/**
 * Changes the state of several batteries with one request. Components that use the same operation share its request
 * state.
 */
function useChangeBatteryStates<Battery extends BatteryToChange>(
  name: ChangeBatteryStatesOperationName,
  request: ActionCreator<ChangeBatteryStatesRequest<Battery>>,
  clearAction: ActionCreator<void>,
  {cleanupOnUnmount = true}: ChangeBatteryStatesOptions = {},
) {
  const dispatch = useDispatch();
  const {batteries, failedBatteries, requestState, requestError, isFailureDismissed} = useSelector((state: RootState) =>
    selectChangeBatteryStatesSlice(state, name),
  );
  const isInProgress = requestState === NetworkRequestState.STARTED;
  const isDone = requestState === NetworkRequestState.SUCCESS;
  const action = (toSend: Battery[]) => {
    if (!isInProgress) dispatch(request({batteries: toSend}));
  };
  const clearState = () => dispatch(clearAction());
  useUnmount(() => {
    if (cleanupOnUnmount) clearState();
  });

  const renderErrorDialog = () => {
    if (isFailureDismissed) return null;
    if (requestError) return <DismissibleErrorDialog error={requestError} />;
    if (failedBatteries.length === 0) return null;
    return <FailedBatteriesDialog batteries={batteries} failedBatteries={failedBatteries} />;
  };
  return {
    action,
    clearState,
    isInProgress,
    isDone,
    /** True if the request succeeded and the server updated every battery. */
    isSuccessful: isDone && failedBatteries.length === 0,
    batteries,
    failedBatteries,
    errorDialog: renderErrorDialog(),
    isFailureDismissed,
  };
}

export type ChangeBatteryStatesRequestStatus = Omit<ReturnType<typeof useChangeBatteryStates>, 'action'>;

const toTypesWithComment = <Type,>(types: Type[], comment?: string) =>
  types.map(type => ({type, ...(comment && {comment})}));

export const useSendToChargeAction = () =>
  useChangeBatteryStates(
    'sendBatteriesToCharge',
    sendBatteriesToChargeAsyncAction.request,
    clearSendBatteriesToChargeAction,
  );

export const usePutOnHoldAction = () =>
  useChangeBatteryStates('putBatteriesOnHold', putBatteriesOnHoldAsyncAction.request, clearPutBatteriesOnHoldAction);

export function useSendToServiceAction(options?: ChangeBatteryStatesOptions) {
  const send = useChangeBatteryStates(
    'sendBatteriesToService',
    sendBatteriesToServiceAsyncAction.request,
    clearSendBatteriesToServiceAction,
    options,
  );
  return {
    ...send,
    action: (
      batteries: BatteryToChange[],
      issueTypes: BatteryIssueType[],
      comment?: string,
      requires_external_service?: boolean,
    ) =>
      send.action(
        batteries.map(battery => ({
          ...battery,
          issues: toTypesWithComment(issueTypes, comment),
          ...(requires_external_service !== undefined && {requires_external_service}),
        })),
      ),
  };
}

export function useSendToServicedAction(options?: ChangeBatteryStatesOptions) {
  const send = useChangeBatteryStates(
    'sendBatteriesToServiced',
    sendBatteriesToServicedAsyncAction.request,
    clearSendBatteriesToServicedAction,
    options,
  );
  return {
    ...send,
    action: (batteries: BatteryToChange[], repairTypes: string[], comment?: string) =>
      send.action(batteries.map(battery => ({...battery, repairs: toTypesWithComment(repairTypes, comment)}))),
  };
}

export function useSendToRecycleAction(options?: ChangeBatteryStatesOptions) {
  const send = useChangeBatteryStates(
    'sendBatteriesToRecycle',
    sendBatteriesToRecycleAsyncAction.request,
    clearSendBatteriesToRecycleAction,
    options,
  );
  return {
    ...send,
    action: (batteries: BatteryToChange[], recycleReasons: string[], comment?: string) =>
      send.action(batteries.map(battery => ({...battery, reasons: toTypesWithComment(recycleReasons, comment)}))),
  };
}
