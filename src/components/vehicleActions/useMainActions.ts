import {useNavigation} from '@react-navigation/native';
import {useMemo} from 'react';
import {useStore} from 'react-redux';

import {
  dismissLastCollectionAction,
  undoVehicleCollectionAsyncAction,
} from '../../rdx/collection/collectVehicle/actions';
import {getLastCollectedVehicleUuid} from '../../rdx/collection/collectVehicle/selectors';
import {deployVehicleAsyncAction, dismissLastDeploymentAction} from '../../rdx/deploy/deployVehicle/actions';
import {getLastSuccessfullyDeployedVehicleUUID} from '../../rdx/deploy/deployVehicle/selectors';
import type {RootState} from '../../rdx/rootState';
import {hideUndoPopupAction} from '../../rdx/undoPopup/actions';
import {selectSelectedVehicleUuid} from '../../rdx/vehicle/selectors';
import {useCollect} from './useCollect';
import {useRebalanceAction} from './useRebalanceAction';
import {useSwap} from './useSwap';

/** Returns the actions that a worker can take on the selected vehicle. `MainActionDialogs` shows their errors. */
export function useMainActions() {
  const store = useStore<RootState>();
  const navigation = useNavigation();
  const {collect} = useCollect();
  const rebalanceActions = useRebalanceAction();
  const {swap} = useSwap();
  return useMemo(
    () => ({
      scan: () => navigation.navigate('CollectionQrScannerScreen', {shouldCollect: false}),
      collect: () => collect(selectSelectedVehicleUuid(store.getState())),
      undoCollect: () => {
        const uuid = getLastCollectedVehicleUuid(store.getState());
        if (uuid) {
          store.dispatch(undoVehicleCollectionAsyncAction.request(uuid));
          store.dispatch(dismissLastCollectionAction());
        }
        store.dispatch(hideUndoPopupAction());
      },
      /** Deploys the given vehicle, even if it isn't selected. */
      deploy: (vehicleUuid: string | null) => {
        if (vehicleUuid) store.dispatch(deployVehicleAsyncAction.request({vehicleUuid}));
      },
      undoDeploy: () => {
        const uuid = getLastSuccessfullyDeployedVehicleUUID(store.getState());
        if (uuid) {
          store.dispatch(dismissLastDeploymentAction());
          collect(uuid, {isIdentified: true});
        }
        store.dispatch(hideUndoPopupAction());
      },
      ...rebalanceActions,
      replaceLicensePlate: () => navigation.navigate('LicensePlateQrScannerScreen'),
      repairOnStreet: () => {
        const vehicleUuid = selectSelectedVehicleUuid(store.getState());
        if (vehicleUuid) navigation.navigate('OnStreetRepairInspectScreen', {vehicleUuid});
      },
      swapBattery: () => swap(selectSelectedVehicleUuid(store.getState())),
    }),
    [store, navigation, collect, swap, rebalanceActions],
  );
}
