import {useCallback, useState} from 'react';
import type {UnknownAction} from 'redux';

import type {VehicleIdentifierData} from '../../rdx/camera/VehicleIdentifierData';
import type {RootState} from '../../rdx/rootState';
import {isSameScooterId} from '../../rdx/vehicle/parseScooterId';
import {useOneCodeAtATime} from './useOneCodeAtATime';

type ScannedHandle = VehicleIdentifierData['vehicleHandle'];

interface Options {
  selectIsBusy: (state: RootState) => boolean;
  /** Looks the vehicle up; its owner then adds or drops it. */
  makeRequest: (data: VehicleIdentifierData) => UnknownAction;
}

/** A list that vehicles join one after the other, each once. */
export function useScannedVehicles({selectIsBusy, makeRequest}: Options) {
  const [handles, setHandles] = useState<readonly ScannedHandle[]>([]);
  const [repeated, setRepeated] = useState<string>();
  /** Waits for its answer, or for the worker to read why it was refused. */
  const [pending, setPending] = useState<ScannedHandle>();
  const receive = useOneCodeAtATime({
    selectIsBusy,
    isUnsettled: pending !== undefined,
    makeRequest: data => {
      const {value} = data.vehicleHandle;
      if (handles.some(handle => isSameScooterId(handle.value, value))) {
        setRepeated(value);
        return undefined;
      }
      setPending(data.vehicleHandle);
      return makeRequest(data);
    },
  });
  return {
    handles,
    pending,
    receive,
    repeated,
    forgetRepeated: () => setRepeated(undefined),
    add: useCallback((handle: ScannedHandle) => {
      setHandles(list => [...list, handle]);
      setPending(undefined);
    }, []),
    dropPending: useCallback(() => setPending(undefined), []),
    remove: (code: string) => setHandles(list => list.filter(handle => !isSameScooterId(handle.value, code))),
    clear: () => {
      setHandles([]);
      setPending(undefined);
    },
  };
}
