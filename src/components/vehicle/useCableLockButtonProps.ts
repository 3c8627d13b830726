import {useDispatch, useSelector} from 'react-redux';

import type {RootState} from '../../rdx/rootState';
import {lockVehicleCableAsyncAction, unlockVehicleCableAsyncAction} from '../../rdx/vehicle/equipment/actions';
import {
  selectIsVehicleCableLockStarted,
  selectIsVehicleCableLockSuccessful,
  selectIsVehicleCableUnlockStarted,
  selectIsVehicleCableUnlockSuccessful,
} from '../../rdx/vehicle/equipment/selectors';

/** Returns the props of `ButtonCableUnlock` and `ButtonCableLock` for a vehicle. */
export function useCableLockButtonProps(uuid: string | null | undefined) {
  const dispatch = useDispatch();
  const isUnlocking = useSelector((state: RootState) => selectIsVehicleCableUnlockStarted(state, uuid));
  const isUnlocked = useSelector((state: RootState) => selectIsVehicleCableUnlockSuccessful(state, uuid));
  const isLocking = useSelector((state: RootState) => selectIsVehicleCableLockStarted(state, uuid));
  const isLocked = useSelector((state: RootState) => selectIsVehicleCableLockSuccessful(state, uuid));
  return {
    cableUnlock: {
      isPending: isUnlocking,
      isSuccessful: isUnlocked,
      onPress: () => {
        if (uuid) dispatch(unlockVehicleCableAsyncAction.request({vehicle_uuid: uuid}));
      },
    },
    cableLock: {
      isPending: isLocking,
      isSuccessful: isLocked,
      onPress: () => {
        if (uuid) dispatch(lockVehicleCableAsyncAction.request({vehicle_uuid: uuid}));
      },
    },
  };
}
