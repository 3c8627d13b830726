import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {useStore} from 'react-redux';

import {VehicleState} from '../../gen/didodoVazaz/enums/VehicleState';
import {shouldScanBeforeCollectAction} from '../../rdx/collection/collectVehicle/actions';
import {resetLoadVehicleIssuesToReportStateAction} from '../../rdx/reportIssues/actions';
import type {RootState} from '../../rdx/rootState';
import {
  clearSafetyCheckError,
  lockAndCancelSafetyCheckAsyncAction,
  lockVehicleAsyncAction,
  unlockForSafetyCheckAsyncAction,
} from '../../rdx/safetyCheck/actions';
import {selectSelectedVehicleDetails} from '../../rdx/vehicle/selectors';
import {useCompleteSafetyCheck} from './useCompleteSafetyCheck';

export function useSafetyCheckActions({vehicleUuid}: {vehicleUuid: string}) {
  const {dispatch, getState} = useStore<RootState>();
  const navigation = useNavigation();
  const complete = useCompleteSafetyCheck(vehicleUuid);
  const [isCompleteConfirmationShown, setIsCompleteConfirmationShown] = useState(false);
  const payload = {vehicle_uuid: vehicleUuid};
  return {
    lock: () => void dispatch(lockVehicleAsyncAction.request(payload)),
    unlock: () => void dispatch(unlockForSafetyCheckAsyncAction.request(payload)),
    cancel: () => void dispatch(lockAndCancelSafetyCheckAsyncAction.request(payload)),
    submit: (hasIssues: boolean) => {
      if (!hasIssues) {
        complete();
      } else if (selectSelectedVehicleDetails(getState())?.state === VehicleState.OPERATIONAL) {
        navigation.navigate('SafetyCheckConfirmationScreen', {vehicleUuid});
      } else {
        setIsCompleteConfirmationShown(true);
      }
    },
    isCompleteConfirmationShown,
    hideCompleteConfirmation: () => setIsCompleteConfirmationShown(false),
    handleDone: () => navigation.goBack(),
    /** Shows the scanner again. Once the worker has scanned the vehicle, the check restarts. */
    handleStartErrorDismiss: () => {
      dispatch(clearSafetyCheckError());
      dispatch(resetLoadVehicleIssuesToReportStateAction());
      dispatch(shouldScanBeforeCollectAction(true));
    },
    handleCancelErrorDismiss: () => {
      dispatch(clearSafetyCheckError());
      navigation.goBack();
    },
    handleRegularErrorDismiss: () => void dispatch(clearSafetyCheckError()),
  };
}
