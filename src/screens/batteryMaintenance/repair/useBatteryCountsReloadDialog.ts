import {useIsFocused} from '@react-navigation/native';
import {useSelector} from 'react-redux';

import {useSparePartCountsReloadDialog} from '../../../components/dialogs/useSparePartCountsReloadDialog';
import {
  selectAreBatterySparePartsLoaded,
  selectBatteryGetOpenUsedSparePartsState,
  selectBatteryLogUsedSparePartsState,
  selectIsBatteryGetOpenUsedSparePartsSuccessful,
} from '../../../rdx/batteryInventory/maintenance/selectors';
import {useLoadBatteryParts} from './useLoadBatteryParts';

/** Several screens watch the same counts, the one in front tells. Gives whether they are in doubt. */
export function useBatteryCountsReloadDialog(batteryId?: string): boolean {
  const isFocused = useIsFocused();
  const areKnown = useSelector(selectAreBatterySparePartsLoaded);
  const {requestError} = useSelector(selectBatteryGetOpenUsedSparePartsState);
  const load = useLoadBatteryParts();
  const areCountsUncertain = useSparePartCountsReloadDialog({
    logError: useSelector(selectBatteryLogUsedSparePartsState).requestError,
    isLoaded: useSelector(selectIsBatteryGetOpenUsedSparePartsSuccessful),
    loadError: isFocused && areKnown ? requestError : null,
    reload: () => batteryId && load(batteryId),
  });
  return areCountsUncertain && areKnown;
}
