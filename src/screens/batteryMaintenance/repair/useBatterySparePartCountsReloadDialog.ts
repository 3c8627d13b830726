import {useIsFocused} from '@react-navigation/native';
import {useSelector} from 'react-redux';

import {useSparePartCountsReloadDialog} from '../../../components/dialogs/useSparePartCountsReloadDialog';
import {
  selectAreBatterySparePartsLoaded,
  selectBatteryGetOpenUsedSparePartsState,
  selectBatteryLogUsedSparePartsState,
  selectIsBatteryUsedPartsReportLoaded,
} from '../../../rdx/batteryInventory/maintenance/selectors';
import {useLoadBatterySpareParts} from './useLoadBatterySpareParts';

/**
 * Shows an error if the counts can't be reloaded after a lost response. Several screens watch the same counts, so only
 * the focused one shows the dialog. Returns true while the counts may be wrong.
 */
export function useBatterySparePartCountsReloadDialog(batteryId?: string): boolean {
  const isFocused = useIsFocused();
  const areLoaded = useSelector(selectAreBatterySparePartsLoaded);
  const isReportLoaded = useSelector(selectIsBatteryUsedPartsReportLoaded);
  const {requestError: loadError} = useSelector(selectBatteryGetOpenUsedSparePartsState);
  const {requestError: logError} = useSelector(selectBatteryLogUsedSparePartsState);
  const load = useLoadBatterySpareParts();
  const areCountsUncertain = useSparePartCountsReloadDialog({
    logError,
    isLoaded: isReportLoaded,
    loadError: isFocused && areLoaded ? loadError : null,
    reload: () => batteryId && load(batteryId),
  });
  return areCountsUncertain && areLoaded;
}
