import {useIsFocused} from '@react-navigation/native';
import {useDispatch, useSelector} from 'react-redux';

import {deployVehicleDismissErrorAction} from '../../rdx/deploy/deployVehicle/actions';
import {getDeploymentError} from '../../rdx/deploy/deployVehicle/selectors';
import type {RootState} from '../../rdx/rootState';
import {
  clearVehicleHelmetLockStateAction,
  lockUnlockVehicleCableDismissErrorAction,
} from '../../rdx/vehicle/equipment/actions';
import {selectVehicleCableError, selectVehicleHelmetLockError} from '../../rdx/vehicle/equipment/selectors';
import {lockUnlockVehicleDismissErrorAction} from '../../rdx/vehicle/lock/actions';
import {selectLockUnlockVehicleError} from '../../rdx/vehicle/lock/selectors';
import {selectSelectedVehicleUuid} from '../../rdx/vehicle/selectors';
import {DismissibleErrorDialog} from '../dialogs/DismissibleErrorDialog';
import {RebalanceErrorDialog} from './RebalanceErrorDialog';
import {SwapErrorDialogs} from './SwapErrorDialogs';
import {useCollectErrorDialogs} from './useCollectErrorDialogs';

function FocusedMainActionDialogs() {
  const dispatch = useDispatch();
  const {error: deploymentError} = useSelector(getDeploymentError);
  const lockError = useSelector(selectLockUnlockVehicleError);
  const helmetLockError = useSelector(selectVehicleHelmetLockError);
  const vehicle_uuid = useSelector(selectSelectedVehicleUuid) ?? '';
  const cableLockError = useSelector((state: RootState) => selectVehicleCableError(state, vehicle_uuid));
  useCollectErrorDialogs();
  return (
    <>
      <DismissibleErrorDialog error={deploymentError} onDismiss={() => dispatch(deployVehicleDismissErrorAction())} />
      <RebalanceErrorDialog />
      <DismissibleErrorDialog error={lockError} onDismiss={() => dispatch(lockUnlockVehicleDismissErrorAction())} />
      <DismissibleErrorDialog error={helmetLockError} onDismiss={() => dispatch(clearVehicleHelmetLockStateAction())} />
      <DismissibleErrorDialog
        error={cableLockError}
        onDismiss={() => dispatch(lockUnlockVehicleCableDismissErrorAction({vehicle_uuid}))}
      />
      <SwapErrorDialogs />
    </>
  );
}

/**
 * Shows errors from the main actions. Several map screens can be mounted at once, so only the focused one shows the
 * dialogs. If none is focused, the error is kept until one is.
 */
export function MainActionDialogs() {
  const isFocused = useIsFocused();
  return isFocused && <FocusedMainActionDialogs />;
}
