import {useEffect, useRef} from 'react';
import {useStore} from 'react-redux';

import {selectSentBatteryIds} from '../../rdx/batteryInventory/batteryStates/selectors';
import type {BatterySummary} from '../../rdx/batteryInventory/batteryStates/types';
import type {RootState} from '../../rdx/rootState';

/**
 * Returns a function that checks whether the battery with the given code has been sent to another state. Pass each
 * battery that the screen finds as `found`, because the code on a label can differ from the battery's ID.
 */
export function useIsBatterySent(found?: BatterySummary | null): (code: string) => boolean {
  const store = useStore<RootState>();
  const idByCode = useRef(new Map<string, string>());
  useEffect(() => {
    if (found) idByCode.current.set(found.scanned_code, found.battery_state.battery_id);
  }, [found]);
  return code => selectSentBatteryIds(store.getState()).includes(idByCode.current.get(code) ?? code);
}
