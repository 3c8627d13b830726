import {useSelector, useStore} from 'react-redux';
import type {UnknownAction} from 'redux';

import type {ReadableError} from '../../../components/dialogs/getErrorTexts';
import type {RootState} from '../../../rdx/rootState';
import {
  beingServicedDismissErrorAction,
  sendToWaitingForServiceDismissErrorAction,
} from '../../../rdx/service/transitions/actions';
import {
  getBeingServicedRequestErrorState,
  getSendToWaitingForServiceErrorState,
} from '../../../rdx/service/transitions/selectors';
import {lockUnlockVehicleDismissErrorAction} from '../../../rdx/vehicle/lock/actions';
import {selectLockUnlockVehicleError} from '../../../rdx/vehicle/lock/selectors';

interface ErrorSource {
  select: (state: RootState) => ReadableError | null | undefined;
  dismiss: () => UnknownAction;
}

/** Whatever may fail on the card and has no dialog of its own, the most important first. */
const sources: ErrorSource[] = [
  {select: selectLockUnlockVehicleError, dismiss: lockUnlockVehicleDismissErrorAction},
  {
    select: state => getSendToWaitingForServiceErrorState(state).error,
    dismiss: sendToWaitingForServiceDismissErrorAction,
  },
  {select: state => getBeingServicedRequestErrorState(state).error, dismiss: beingServicedDismissErrorAction},
];

/** The first error and what dismisses all of them. */
export function useCombinedError(): [ReadableError | undefined, () => void] {
  const store = useStore<RootState>();
  const error = useSelector((state: RootState) => sources.map(({select}) => select(state)).find(Boolean));
  const dismissAll = () => {
    const state = store.getState();
    sources.filter(({select}) => select(state)).forEach(({dismiss}) => store.dispatch(dismiss()));
  };
  return [error ?? undefined, dismissAll];
}
