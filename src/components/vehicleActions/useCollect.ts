import {useNavigation} from '@react-navigation/native';
import {useCallback} from 'react';
import {useStore} from 'react-redux';

import {collectVehicleAsyncAction} from '../../rdx/collection/collectVehicle/actions';
import {getIsCollectionInProgress, selectShouldScanBeforeCollect} from '../../rdx/collection/collectVehicle/selectors';
import type {RootState} from '../../rdx/rootState';
import {
  selectIsVehicleHasMissingSparePartsReport,
  selectReportedVehicle,
} from '../../rdx/service/vehicleAndReports/selectors';
import {useErrorDialog} from '../dialogs/useErrorDialog';

const texts = $tk.views.VehicleCard;

interface CollectOptions {
  /** The worker has just had the vehicle in hand, whichever is selected now. */
  isIdentified?: boolean;
}

/** Collects a vehicle, after all that has to come first. */
export function useCollect() {
  const store = useStore<RootState>();
  const navigation = useNavigation();
  const {showErrorDialog} = useErrorDialog();

  const collect = useCallback(
    (uuid?: string | null, {isIdentified = false}: CollectOptions = {}) => {
      const state = store.getState();
      // A second press would have the backend refuse what it has just granted.
      if (!uuid || getIsCollectionInProgress(state)) return;
      const send = () => store.dispatch(collectVehicleAsyncAction.request(uuid));
      if (!isIdentified && selectShouldScanBeforeCollect(state)) {
        navigation.navigate('CollectionQrScannerScreen', {shouldCollect: true});
      } else if (selectReportedVehicle(state)?.uuid === uuid && selectIsVehicleHasMissingSparePartsReport(state)) {
        showErrorDialog(null, {
          titleIntlId: texts.missingSparePartsTitle,
          messageIntlId: texts.missingSparePartsMessage,
          primaryButtonIntl: texts.collect,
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
