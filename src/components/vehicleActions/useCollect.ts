import {useNavigation} from '@react-navigation/native';
import {useCallback} from 'react';
import {useStore} from 'react-redux';

import {collectVehicleAsyncAction} from '../../rdx/collection/collectVehicle/actions';
import {selectCanCollectVehicle, selectShouldScanBeforeCollect} from '../../rdx/collection/collectVehicle/selectors';
import type {RootState} from '../../rdx/rootState';
import {getVehicleStateForRepairDismissErrorAction} from '../../rdx/service/vehicleAndReports/actions';
import {selectIsVehicleHasMissingSparePartsReport} from '../../rdx/service/vehicleAndReports/selectors';
import {useErrorDialog} from '../dialogs/useErrorDialog';
import {loadVehicleRecord} from './loadVehicleRecord';
import {useWaitForActionData} from './useWaitForActionData';

const intlIds = $tk.views.VehicleCard;

interface CollectOptions {
  /**
   * Set this if the worker has just handled this vehicle. The scan is then skipped, even if another vehicle is
   * selected.
   */
  isIdentified?: boolean;
}

/**
 * Returns a function that collects a vehicle. If needed, the worker first has to scan the vehicle or confirm that spare
 * parts are missing.
 */
export function useCollect() {
  const store = useStore<RootState>();
  const navigation = useNavigation();
  const {showErrorDialog} = useErrorDialog();
  const waitForActionData = useWaitForActionData();

  const collect = useCallback(
    async (uuid?: string | null, {isIdentified = false}: CollectOptions = {}) => {
      const {dispatch, getState} = store;
      if (!uuid || !selectCanCollectVehicle(getState())) return;
      if (!isIdentified && selectShouldScanBeforeCollect(getState())) {
        navigation.navigate('CollectionQrScannerScreen', {shouldCollect: true});
        return;
      }
      let isLoaded = false;
      const shouldContinue = await waitForActionData(async () => {
        isLoaded = await loadVehicleRecord(store, uuid);
        // If the record can't be loaded, dismiss the error. The worker can still collect the vehicle, but isn't asked
        // about missing spare parts.
        if (!isLoaded) dispatch(getVehicleStateForRepairDismissErrorAction());
      }, !isIdentified);
      if (!shouldContinue) return;

      const send = () => dispatch(collectVehicleAsyncAction.request(uuid));
      if (isLoaded && selectIsVehicleHasMissingSparePartsReport(getState())) {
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
    [store, navigation, showErrorDialog, waitForActionData],
  );
  return {collect};
}
