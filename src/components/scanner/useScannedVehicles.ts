import {useCallback, useState} from 'react';
import type {UnknownAction} from 'redux';

import type {VehicleIdentifierData} from '../../rdx/camera/VehicleIdentifierData';
import type {RootState} from '../../rdx/rootState';
import {isSameScooterId, isSupposedScooterUUID} from '../../rdx/vehicle/parseScooterId';
import {useSequentialCodeHandler} from './useSequentialCodeHandler';

type ScannedVehicleHandle = VehicleIdentifierData['vehicleHandle'];

interface ScannedVehiclesOptions {
  selectIsBusy: (state: RootState) => boolean;
  /**
   * Creates the request that loads the vehicle. Call `add` or `resetPending` once the vehicle has been accepted or
   * rejected.
   */
  makeRequest: (data: VehicleIdentifierData) => UnknownAction;
}

/** Manages a list of scanned vehicles. Processes them one at a time, and adds each vehicle only once. */
export function useScannedVehicles({selectIsBusy, makeRequest}: ScannedVehiclesOptions) {
  const [handles, setHandles] = useState<readonly ScannedVehicleHandle[]>([]);
  const [repeatedCode, setRepeatedCode] = useState<string>();
  /** The vehicle that is being loaded, or that was rejected with an error that the worker hasn't dismissed yet. */
  const [pending, setPending] = useState<ScannedVehicleHandle>();
  const handleCode = useSequentialCodeHandler({
    selectIsBusy,
    isPending: pending !== undefined,
    makeRequest: data => {
      const {value} = data.vehicleHandle;
      // Ignore the barcode on a frame, because the server expects short codes in these lists.
      if (data.byScanner && !isSupposedScooterUUID(value)) return undefined;
      if (handles.some(handle => isSameScooterId(handle.value, value))) {
        setRepeatedCode(value);
        return undefined;
      }
      setPending(data.vehicleHandle);
      return makeRequest(data);
    },
  });
  const add = useCallback((handle: ScannedVehicleHandle) => {
    setHandles(list => [...list, handle]);
    setPending(undefined);
  }, []);
  const resetPending = useCallback(() => setPending(undefined), []);
  return {
    handles,
    pending,
    handleCode,
    repeatedCode,
    resetRepeatedCode: () => setRepeatedCode(undefined),
    add,
    resetPending,
    remove: (code: string) => setHandles(list => list.filter(handle => !isSameScooterId(handle.value, code))),
    clear: () => {
      setHandles([]);
      setPending(undefined);
    },
  };
}
