import {useNavigation} from '@react-navigation/native';
import {useMemo} from 'react';
import {useStore} from 'react-redux';

import {selectIsVehicleScannedByCamera} from '../../rdx/collection/scanner/selectors';
import {selectIsDeploymentInProgress} from '../../rdx/deploy/selectors';
import {evaluateRebalanceTaskFailConditionAsyncAction} from '../../rdx/rebalance/actions';
import {selectIsRebalanceCheckInProgress} from '../../rdx/rebalance/selectors';
import type {RootState} from '../../rdx/rootState';
import {selectSelectedVehicleUuid} from '../../rdx/vehicle/selectors';
import {useDialog} from '../dialogs/useDialog';

const texts = $tk.views.VehicleRebalanceInProgressDeployDialog;

/** Brings the selected vehicle to its new place, after a check that its task is not spoilt. */
export function useRebalanceAction() {
  const store = useStore<RootState>();
  const navigation = useNavigation();
  const dialog = useDialog();
  return useMemo(
    () => ({
      rebalance: () => {
        const state = store.getState();
        const uuid = selectSelectedVehicleUuid(state);
        // A second press would have the backend refuse what it has just granted.
        if (!uuid || selectIsRebalanceCheckInProgress(state) || selectIsDeploymentInProgress(state)) return;
        if (selectIsVehicleScannedByCamera(state)) {
          store.dispatch(evaluateRebalanceTaskFailConditionAsyncAction.request({vehicle_uuid: uuid, is_scanned: true}));
        } else {
          navigation.navigate('RebalanceDeployQrScannerScreen', {vehicleUuid: uuid});
        }
      },
      rebalanceInProgress: () =>
        dialog.show({
          titleIntlId: texts.title,
          messageIntlId: texts.message,
          primaryButtonIntl: texts.button,
          onPrimaryButtonPress: () => navigation.navigate('DeployStack', undefined),
        }),
    }),
    [store, navigation, dialog],
  );
}
