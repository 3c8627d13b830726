import {useCallback} from 'react';
import {useDispatch} from 'react-redux';

import {openBatteryCompartmentAction} from '../../rdx/collection/swapBattery/actions';

/** Returns a function that starts a battery swap by opening the vehicle's battery compartment. */
export function useSwap() {
  const dispatch = useDispatch();
  const swap = useCallback(
    (uuid?: string | null) => {
      if (uuid) dispatch(openBatteryCompartmentAction({vehicle_uuid: uuid}));
    },
    [dispatch],
  );
  return {swap};
}
