import {useCallback} from 'react';
import {useDispatch} from 'react-redux';

import {openBatteryCompartmentAction} from '../../rdx/collection/swapBattery/actions';

/** Opens a vehicle's battery compartment, which begins the swap. */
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
