import {useEffect} from 'react';
import {useStore} from 'react-redux';

import {BatteryState} from '../../gen/didodoVazaz/enums/BatteryState';
import {selectSentBatteryStates} from '../../rdx/batteryInventory/batteryStates/selectors';
import type {BatterySummary} from '../../rdx/batteryInventory/batteryStates/types';
import type {RootState} from '../../rdx/rootState';

// Shared by all screens, because the next screen's scanner may still read the label of a battery that was sent here.
const idByCode = new Map<string, string>();

/**
 * Returns a function that checks whether the battery with the given code has been sent to another state. Pass each
 * battery that the screen finds as `found`, because the code on a label can differ from the battery's ID. Pass the state
 * to which the screen sends batteries as `targetState`, if there is only one.
 */
export function useIsBatterySent(found?: BatterySummary | null, targetState?: BatteryState): (code: string) => boolean {
  const store = useStore<RootState>();
  useEffect(() => {
    if (found) idByCode.set(found.scanned_code, found.battery_state.battery_id);
  }, [found]);
  return code => {
    const sentTo = selectSentBatteryStates(store.getState())[idByCode.get(code) ?? code];
    // Workers often send a battery to charge right after its service.
    const isNextStep = sentTo === BatteryState.SERVICED && targetState === BatteryState.BEING_CHARGED;
    return sentTo !== undefined && !isNextStep;
  };
}
