import {useIsFocused} from '@react-navigation/native';
import {useSelector} from 'react-redux';

import {useLostLogReloadDialog} from '../../../components/dialogs/useLostLogReloadDialog';
import {
  selectAreBatteryPartsKnown,
  selectBatteryGetOpenUsedSparePartsState,
  selectBatteryLogUsedSparePartsState,
  selectIsBatteryGetOpenUsedSparePartsSuccessful,
} from '../../../rdx/batteryInventory/maintenance/selectors';
import {useLoadBatteryParts} from './useLoadBatteryParts';

/** Several screens watch the same counts, the one in front tells. Gives whether they are in doubt. */
export function useBatteryCountsReloadDialog(batteryId?: string): boolean {
  const isFocused = useIsFocused();
  const areKnown = useSelector(selectAreBatteryPartsKnown);
  const {requestError} = useSelector(selectBatteryGetOpenUsedSparePartsState);
  const load = useLoadBatteryParts();
  const isInDoubt = useLostLogReloadDialog({
    logError: useSelector(selectBatteryLogUsedSparePartsState).requestError,
    isLoaded: useSelector(selectIsBatteryGetOpenUsedSparePartsSuccessful),
    loadError: isFocused && areKnown ? requestError : null,
    reload: () => batteryId && load(batteryId),
  });
  return isInDoubt && areKnown;
}
