import {useNavigation} from '@react-navigation/native';
import {useMemo} from 'react';
import {useStore} from 'react-redux';
import type {Store} from 'redux';

import {getChargerConfigurationAsync} from '../../rdx/charger/actions';
import {selectChargerConfiguration, selectIsLoadingInitialChargerConfiguration} from '../../rdx/charger/selectors';
import {selectIsVehicleActionPending} from '../../rdx/collection/collectVehicle/selectors';
import {selectIsVehicleScannedByCamera} from '../../rdx/collection/scanner/selectors';
import {selectIsDeploymentInProgress} from '../../rdx/deploy/deployVehicle/selectors';
import {evaluateRebalanceTaskFailConditionAsyncAction} from '../../rdx/rebalance/actions';
import {selectIsRebalanceCheckPending} from '../../rdx/rebalance/selectors';
import type {RootState} from '../../rdx/rootState';
import {waitForState} from '../../rdx/store/waitForState';
import {selectSelectedVehicleUuid} from '../../rdx/vehicle/selectors';
import {useDialog} from '../dialogs/useDialog';
import {loadActionData} from './loadActionData';

const intlIds = $tk.views.VehicleRebalanceInProgressDeployDialog;

/**
 * Loads the worker's configuration, which contains the city's rules. Retries once. If the retry fails too, the worker
 * can continue without the configuration.
 */
async function loadChargerConfiguration(store: Store<RootState>): Promise<void> {
  for (let attempt = 0; attempt < 2 && !selectChargerConfiguration(store.getState()); attempt++) {
    if (!selectIsLoadingInitialChargerConfiguration(store.getState())) {
      store.dispatch(getChargerConfigurationAsync.request());
    }
    await waitForState(store, state => !selectIsLoadingInitialChargerConfiguration(state));
  }
}

/**
 * Returns the actions for a rebalance task in progress. Before a vehicle is deployed, the server checks whether the
 * deploy would make the task fail.
 */
export function useRebalanceAction() {
  const store = useStore<RootState>();
  const navigation = useNavigation();
  const dialog = useDialog();
  return useMemo(() => {
    const rebalanceInProgress = () =>
      dialog.show({
        titleIntlId: intlIds.title,
        messageIntlId: intlIds.message,
        primaryButtonIntl: intlIds.button,
        onPrimaryButtonPress: () => navigation.navigate('DeployStack', undefined),
      });
    const isBusy = (state: RootState) =>
      selectIsVehicleActionPending(state) ||
      selectIsRebalanceCheckPending(state) ||
      selectIsDeploymentInProgress(state);
    return {
      rebalance: async () => {
        const uuid = selectSelectedVehicleUuid(store.getState());
        // Ignore repeated presses, because the server would reject the second request.
        if (!uuid || isBusy(store.getState())) return;
        if (!selectChargerConfiguration(store.getState())) {
          await loadActionData(store, () => loadChargerConfiguration(store));
          // The worker may have left the map or selected another vehicle in the meantime.
          const isStillSelected = selectSelectedVehicleUuid(store.getState()) === uuid;
          if (!isStillSelected || !navigation.isFocused()) return;
          if (selectChargerConfiguration(store.getState())?.rebalance_in_deployment_only) return rebalanceInProgress();
        }
        if (selectIsVehicleScannedByCamera(store.getState())) {
          store.dispatch(evaluateRebalanceTaskFailConditionAsyncAction.request({vehicle_uuid: uuid, is_scanned: true}));
        } else {
          navigation.navigate('RebalanceDeployQrScannerScreen', {vehicleUuid: uuid});
        }
      },
      rebalanceInProgress,
    };
  }, [store, navigation, dialog]);
}
