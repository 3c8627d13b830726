import {useDispatch, useSelector} from 'react-redux';

import {isSafetyCheckRequiredBeforeSwapCode} from '../../rdx/api/ErrorResponse';
import {
  dismissFailBatterySwapStateAction,
  dismissOpenBatteryCompartmentStateAction,
} from '../../rdx/collection/swapBattery/actions';
import {selectFailBatterySwapError, selectOpenCompartmentError} from '../../rdx/collection/swapBattery/selectors';
import {selectSelectedVehicleUuid} from '../../rdx/vehicle/selectors';
import {DismissibleErrorDialog} from '../dialogs/DismissibleErrorDialog';
import {useBatterySwapSessionErrors} from './useBatterySwapSessionErrors';
import {useRequiredSafetyCheckDialog} from './useRequiredSafetyCheckDialog';

/** Shows an error if a battery compartment couldn't be opened or a swap couldn't be canceled. */
export function SwapErrorDialogs() {
  const dispatch = useDispatch();
  const openError = useSelector(selectOpenCompartmentError);
  const cancelError = useSelector(selectFailBatterySwapError);
  const selectedUuid = useSelector(selectSelectedVehicleUuid);
  const dismissOpenError = () => dispatch(dismissOpenBatteryCompartmentStateAction());
  const {filteredOpenCompartmentError} = useBatterySwapSessionErrors(openError);
  useRequiredSafetyCheckDialog({
    error: openError,
    attemptedVehicleUuid: selectedUuid,
    dismissError: dismissOpenError,
    shouldShowDialog: isSafetyCheckRequiredBeforeSwapCode,
  });
  return (
    <>
      <DismissibleErrorDialog error={filteredOpenCompartmentError} onDismiss={dismissOpenError} />
      <DismissibleErrorDialog error={cancelError} onDismiss={() => dispatch(dismissFailBatterySwapStateAction())} />
    </>
  );
}
