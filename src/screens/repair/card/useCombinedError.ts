/*
 * Combines the failures of many separate store slices into the single error that the repair card
 * shows. Each entry in repairCardErrorSources pairs a selector with the action that clears the
 * same failure, and the order of the array is the priority. The hook displays the first failure it
 * finds, while dismissing goes through the whole list, so that closing one dialog doesn't bring up
 * the next failure.
 */
import {useSelector, useStore} from 'react-redux';
import type {UnknownAction} from 'redux';

import type {DisplayableError} from '../../../components/dialogs/errorTitleAndMessage';
import {dismissOpenBatteryCompartmentStateAction} from '../../../rdx/collection/swapBattery/actions';
import {selectOpenCompartmentError} from '../../../rdx/collection/swapBattery/selectors';
import {errorDismissedAction} from '../../../rdx/failures/actions';
import type {RootState} from '../../../rdx/rootState';
import {dismissReportVehicleInspectionErrorAction} from '../../../rdx/service/reportVehicleInspection/actions';
import {selectReportVehicleInspectionError} from '../../../rdx/service/reportVehicleInspection/selectors';
import {
  beingServicedDismissErrorAction,
  sendToWaitingForServiceDismissErrorAction,
} from '../../../rdx/service/transitions/actions';
import {
  getBeingServicedRequestErrorState,
  getSendToWaitingForServiceErrorState,
} from '../../../rdx/service/transitions/selectors';
import {getVehicleStateForRepairDismissErrorAction} from '../../../rdx/service/vehicleAndReports/actions';
import {selectReportedVehicle, selectVehicleRecordErrorToShow} from '../../../rdx/service/vehicleAndReports/selectors';
import {dismissVehicleDetailsError} from '../../../rdx/vehicle/details/actions';
import {selectVehicleDetailsErrorByHandle} from '../../../rdx/vehicle/details/selectors';
import {
  clearVehicleHelmetLockStateAction,
  lockUnlockVehicleCableDismissErrorAction,
  takePhotoDismissErrorAction,
} from '../../../rdx/vehicle/equipment/actions';
import {
  selectVehicleCableError,
  selectVehicleHelmetLockError,
  selectVehicleTakePhotoError,
} from '../../../rdx/vehicle/equipment/selectors';
import {lockUnlockVehicleDismissErrorAction} from '../../../rdx/vehicle/lock/actions';
import {selectLockUnlockVehicleError} from '../../../rdx/vehicle/lock/selectors';
import {makeVehicleHandleForUuid} from '../../../rdx/vehicle/vehicleHandles';
import {useLastDefinedValue} from '../../../utils/hooks/useLastDefinedValue';

/**
 * Both functions must refer to the same piece of state. If dismiss cleared something else, the
 * error would still be selected, and the dialog would stay.
 */
interface RepairCardErrorSource {
  select: (state: RootState, vehicleUuid: string) => DisplayableError | null | undefined;
  /**
   * Takes an object, so that action creators expecting vehicle_uuid can be listed directly. The
   * others are wrapped in a function that ignores it.
   */
  dismiss: (vehicle: {vehicle_uuid: string}) => UnknownAction;
}

/** Errors that don't have their own dialog on the repair card, most important first. */
const repairCardErrorSources: RepairCardErrorSource[] = [
  {select: selectLockUnlockVehicleError, dismiss: () => lockUnlockVehicleDismissErrorAction()},
  {select: selectVehicleHelmetLockError, dismiss: () => clearVehicleHelmetLockStateAction()},
  {
    select: state => getSendToWaitingForServiceErrorState(state).error,
    dismiss: () => sendToWaitingForServiceDismissErrorAction(),
  },
  {
    select: state => getBeingServicedRequestErrorState(state).error,
    dismiss: () => beingServicedDismissErrorAction(),
  },
  // The inspection form shows this error itself. The card shows it only if the worker left the form before the response
  // arrived.
  {
    select: selectReportVehicleInspectionError,
    dismiss: () => dismissReportVehicleInspectionErrorAction(),
  },
  {select: selectVehicleCableError, dismiss: lockUnlockVehicleCableDismissErrorAction},
  {select: selectVehicleTakePhotoError, dismiss: takePhotoDismissErrorAction},
  {select: selectOpenCompartmentError, dismiss: () => dismissOpenBatteryCompartmentStateAction()},
  {select: selectVehicleRecordErrorToShow, dismiss: () => getVehicleStateForRepairDismissErrorAction()},
  {
    // An error in loading the details counts only while there is no reported vehicle. Once there
    // is one, this returns null, and dismissAll skips the entry as well.
    select: (state, uuid) =>
      selectReportedVehicle(state) ? null : selectVehicleDetailsErrorByHandle(state, makeVehicleHandleForUuid(uuid)),
    // The handle must be built from the same UUID as in select, or the error of another handle
    // would be cleared.
    dismiss: ({vehicle_uuid}) => dismissVehicleDetailsError({vehicleHandle: makeVehicleHandleForUuid(vehicle_uuid)}),
  },
];

/** Returns the most important error and a function that dismisses all errors. */
export function useCombinedError(): [DisplayableError | undefined, () => void] {
  const store = useStore<RootState>();
  // Keeps using the last UUID if the reported vehicle disappears from the store, so that errors
  // stored per vehicle can still be found and dismissed.
  const vehicle_uuid = useLastDefinedValue(useSelector(selectReportedVehicle)?.uuid) ?? '';
  // If both the cable and the photo request have failed, this gives the cable error, which comes
  // first in the list.
  const error = useSelector((state: RootState) =>
    repairCardErrorSources.map(({select}) => select(state, vehicle_uuid)).find(Boolean),
  );
  const dismissAll = () => {
    // Read at the time of the call, so failures that arrived after the last render are dismissed
    // too. The loop keeps using this one snapshot, even though its own dispatches change the
    // store.
    const state = store.getState();
    for (const {select, dismiss} of repairCardErrorSources) {
      const failure = select(state, vehicle_uuid);
      if (!failure) continue;
      // Two actions go out per failure: the first carries the error itself, the second clears it
      // from its slice. Two failures therefore give four dispatches.
      store.dispatch(errorDismissedAction(failure));
      store.dispatch(dismiss({vehicle_uuid}));
    }
  };
  return [error ?? undefined, dismissAll];
}
