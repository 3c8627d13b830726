import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useRef, useState} from 'react';
import {useSelector, useStore} from 'react-redux';
import type {UnknownAction} from 'redux';

import type {VehicleIdentifierData} from '../../rdx/camera/VehicleIdentifierData';
import type {ActionCreator} from '../../rdx/helpers/actions';
import {makeLateRequest} from '../../rdx/helpers/lateOutcome';
import type {RootState} from '../../rdx/rootState';
import {useKeepFromReload} from '../../utils/hooks/useKeepFromReload';
import {useLatest} from '../../utils/hooks/useLatest';

interface Options {
  selectIsBusy: (state: RootState) => boolean;
  /** What has become of the last code is not read or stored yet: the next one would wipe it away. */
  isUnsettled: boolean;
  /** Gives none for a code that need not be sent. */
  makeRequest: (data: VehicleIdentifierData) => UnknownAction | undefined;
  /** Sent when the screen is left. Codes that still wait then go out as late requests; without it they wait on. */
  clear?: ActionCreator<void>;
}

/** A code typed during a slow answer waits for its turn; the camera reads its codes again by itself. */
export function useOneCodeAtATime({selectIsBusy, isUnsettled, makeRequest, clear}: Options) {
  const store = useStore<RootState>();
  const isFree = !useSelector(selectIsBusy) && !isUnsettled;
  const waiting = useRef<VehicleIdentifierData[]>([]);
  const [hasReadCode, setHasReadCode] = useState(false);
  useKeepFromReload(hasReadCode);
  const take = useLatest((data: VehicleIdentifierData, mark = (request: UnknownAction) => request) => {
    const request = makeRequest(data);
    if (request) store.dispatch(mark(request));
  });
  useFocusEffect(
    useCallback(
      () => () => {
        if (!clear) return;
        // Taken out first: after the clear, the next one's turn would come.
        const left = waiting.current.splice(0);
        store.dispatch(clear());
        left.forEach(data => take.current(data, request => makeLateRequest(request, clear)));
      },
      [clear, store, take],
    ),
  );
  useEffect(() => {
    while (isFree && waiting.current.length && !selectIsBusy(store.getState())) {
      take.current(waiting.current.shift()!);
    }
  }, [isFree, take, selectIsBusy, store]);

  return (data: VehicleIdentifierData) => {
    setHasReadCode(true);
    // Two codes of one camera picture arrive before the scanner can be paused.
    const isBusy = selectIsBusy(store.getState());
    // A phone's keyboard stays open beneath the dialog that tells a refusal.
    if (!data.byScanner && (isBusy || !isFree)) waiting.current.push(data);
    else if (!isBusy) take.current(data);
  };
}
