import {useCallback, useState} from 'react';
import type {UnknownAction} from 'redux';

import type {VehicleIdentifierData} from '../../rdx/camera/VehicleIdentifierData';
import type {RootState} from '../../rdx/rootState';
import {isSameScooterId} from '../../rdx/vehicle/parseScooterId';
import {useCodeQueue} from './useCodeQueue';

type ScannedVehicleHandle = VehicleIdentifierData['vehicleHandle'];

interface ScannedVehiclesOptions {
  selectIsBusy: (state: RootState) => boolean;
  /** Looks the vehicle up; its owner then adds or drops it. */
  makeRequest: (data: VehicleIdentifierData) => UnknownAction;
}

/** A list that vehicles join one after the other, each once. */
export function useScannedVehicles({selectIsBusy, makeRequest}: ScannedVehiclesOptions) {
  const [handles, setHandles] = useState<readonly ScannedVehicleHandle[]>([]);
  const [repeatedCode, setRepeatedCode] = useState<string>();
  /** Waits for its answer, or for the worker to read why it was refused. */
  const [pending, setPending] = useState<ScannedVehicleHandle>();
  const handleCode = useCodeQueue({
    selectIsBusy,
    isPending: pending !== undefined,
    makeRequest: data => {
      const {value} = data.vehicleHandle;
      if (handles.some(handle => isSameScooterId(handle.value, value))) {
        setRepeatedCode(value);
        return undefined;
      }
      setPending(data.vehicleHandle);
      return makeRequest(data);
    },
  });
  return {
    handles,
    pending,
    handleCode,
    repeatedCode,
    resetRepeatedCode: () => setRepeatedCode(undefined),
    add: useCallback((handle: ScannedVehicleHandle) => {
      setHandles(list => [...list, handle]);
      setPending(undefined);
    }, []),
    resetPending: useCallback(() => setPending(undefined), []),
    remove: (code: string) => setHandles(list => list.filter(handle => !isSameScooterId(handle.value, code))),
    clear: () => {
      setHandles([]);
      setPending(undefined);
    },
  };
}
