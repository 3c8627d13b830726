import {useNavigation} from '@react-navigation/native';
import {useCallback} from 'react';
import {useStore} from 'react-redux';
import type {Store} from 'redux';

import {collectVehicleAsyncAction} from '../../rdx/collection/collectVehicle/actions';
import {selectCanCollectVehicle, selectShouldScanBeforeCollect} from '../../rdx/collection/collectVehicle/selectors';
import type {RootState} from '../../rdx/rootState';
import {getVehicleStateForRepairDismissErrorAction} from '../../rdx/service/vehicleAndReports/actions';
import {selectIsVehicleHasMissingSparePartsReport} from '../../rdx/service/vehicleAndReports/selectors';
import {selectSelectedVehicleUuid} from '../../rdx/vehicle/selectors';
import {useErrorDialog} from '../dialogs/useErrorDialog';
import {loadActionData} from './loadActionData';
import {loadVehicleRecord} from './loadVehicleRecord';

const intlIds = $tk.views.VehicleCard;

interface CollectOptions {
  /**
   * Set this if the worker has just handled this vehicle. The scan is then skipped, even if another vehicle is
   * selected.
   */
  isIdentified?: boolean;
}

/**
 * True if the vehicle's record contains a report on missing spare parts. Also returns false if the record can't be
 * loaded, so that the worker can still collect the vehicle.
 */
async function loadHasMissingSpareParts(store: Store<RootState>, uuid: string): Promise<boolean> {
  if (await loadVehicleRecord(store, uuid)) return selectIsVehicleHasMissingSparePartsReport(store.getState());
  store.dispatch(getVehicleStateForRepairDismissErrorAction());
  return false;
}

/**
 * Returns a function that collects a vehicle. If needed, the worker first has to scan the vehicle or confirm that spare
 * parts are missing.
 */
export function useCollect() {
  const store = useStore<RootState>();
  const navigation = useNavigation();
  const {showErrorDialog} = useErrorDialog();

  const collect = useCallback(
    async (uuid?: string | null, {isIdentified = false}: CollectOptions = {}) => {
      const {dispatch, getState} = store;
      if (!uuid || !selectCanCollectVehicle(getState())) return;
      if (!isIdentified && selectShouldScanBeforeCollect(getState())) {
        navigation.navigate('CollectionQrScannerScreen', {shouldCollect: true});
        return;
      }
      const hasMissingSpareParts = await loadActionData(store, () => loadHasMissingSpareParts(store, uuid));
      // The worker may have left the map or selected another vehicle in the meantime.
      const isStillWanted = isIdentified || selectSelectedVehicleUuid(getState()) === uuid;
      if (!isStillWanted || !navigation.isFocused()) return;

      const send = () => dispatch(collectVehicleAsyncAction.request(uuid));
      if (hasMissingSpareParts) {
        showErrorDialog(null, {
          titleIntlId: intlIds.missingSparePartsTitle,
          messageIntlId: intlIds.missingSparePartsMessage,
          primaryButtonIntl: intlIds.collect,
          onPrimaryButtonPress: send,
          buttonIntl: $tk.actions.dismiss,
        });
      } else {
        send();
      }
    },
    [store, navigation, showErrorDialog],
  );
  return {collect};
}
