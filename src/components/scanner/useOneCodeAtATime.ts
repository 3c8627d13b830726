import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useRef} from 'react';
import {useSelector, useStore} from 'react-redux';

import type {VehicleIdentifierData} from '../../rdx/camera/VehicleIdentifierData';
import type {RootState} from '../../rdx/rootState';
import {useLatest} from '../../utils/hooks/useLatest';

interface Options {
  selectIsBusy: (state: RootState) => boolean;
  /** The next code would wipe it away unread. */
  hasError: boolean;
  take: (data: VehicleIdentifierData) => void;
}

/** A code typed during a slow answer waits for its turn; the camera reads its codes again by itself. */
export function useOneCodeAtATime({selectIsBusy, hasError, take}: Options) {
  const store = useStore<RootState>();
  const isFree = !useSelector(selectIsBusy) && !hasError;
  const waiting = useRef<VehicleIdentifierData[]>([]);
  const latestTake = useLatest(take);
  useFocusEffect(useCallback(() => () => void (waiting.current = []), []));
  useEffect(() => {
    while (isFree && waiting.current.length && !selectIsBusy(store.getState())) {
      latestTake.current(waiting.current.shift()!);
    }
  }, [isFree, latestTake, selectIsBusy, store]);

  return (data: VehicleIdentifierData) => {
    // Two codes of one camera picture arrive before the scanner can be paused.
    if (!selectIsBusy(store.getState())) take(data);
    else if (!data.byScanner) waiting.current.push(data);
  };
}
