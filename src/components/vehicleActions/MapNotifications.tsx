import {useIsFocused} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {getIsCollectionInProgress, selectIsVehicleActionPending} from '../../rdx/collection/collectVehicle/selectors';
import {selectLicensePlateReplacementSuccessful} from '../../rdx/collection/licensePlateReplacement/selectors';
import {selectIsDeploymentInProgress} from '../../rdx/deploy/deployVehicle/selectors';
import {selectIsRebalanceCheckPending} from '../../rdx/rebalance/selectors';
import type {RootState} from '../../rdx/rootState';
import {usePreventReload} from '../../utils/hooks/usePreventReload';
import {LicensePlateSuccessSnackbar} from '../licensePlate/LicensePlateSuccessSnackbar';
import {LoadingOverlay} from '../modals/LoadingOverlay';
import {useHardwareBackPress} from '../screen/useHardwareBackPress';
import {BatterySwapCompletionModal} from './BatterySwapCompletionModal';
import {FailBatterySwapTopOverlay} from './FailBatterySwapTopOverlay';
import {MainActionDialogs} from './MainActionDialogs';
import {OpenBatteryCompartmentTopOverlay} from './OpenBatteryCompartmentTopOverlay';
import {RingErrorDialog, RingTopOverlay} from './RingTopOverlay';
import {UndoCollectTopOverlay} from './UndoCollectTopOverlay';
import {UndoDeployTopOverlay} from './UndoDeployTopOverlay';
import {UnlockTopOverlay} from './UnlockTopOverlay';
import {VehicleRecordErrorDialog} from './VehicleRecordErrorDialog';

const selectIsActionInProgress = (state: RootState) =>
  getIsCollectionInProgress(state) ||
  selectIsVehicleActionPending(state) ||
  selectIsRebalanceCheckPending(state) ||
  selectIsDeploymentInProgress(state);

/**
 * Banners and dialogs for the actions on a map. Several maps can be mounted at once, so only the focused one shows
 * these dialogs.
 */
export function MapNotifications() {
  const isFocused = useIsFocused();
  const isBusy = useSelector(selectIsActionInProgress);
  const isPlateReplaced = useSelector(selectLicensePlateReplacementSuccessful);
  // While the loading overlay is shown, the back button does nothing. Otherwise, it would close the card behind the
  // overlay, which cancels an action that is still loading data.
  useHardwareBackPress(() => true, isBusy);
  usePreventReload(isBusy);
  return (
    <>
      <UnlockTopOverlay />
      <RingTopOverlay />
      <RingErrorDialog />
      <UndoCollectTopOverlay />
      <UndoDeployTopOverlay />
      <FailBatterySwapTopOverlay />
      <OpenBatteryCompartmentTopOverlay />
      {isPlateReplaced && <LicensePlateSuccessSnackbar />}
      <MainActionDialogs />
      {isFocused && (
        <>
          <BatterySwapCompletionModal />
          {isBusy ? (
            <View style={styles.busy}>
              <LoadingOverlay />
            </View>
          ) : (
            // Hidden while an action is in progress. Collecting a vehicle first loads its record, but continues if that
            // fails, so the worker doesn't need to see the error.
            <VehicleRecordErrorDialog />
          )}
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // Must be in front of the action buttons, which are in front of the bottom sheet.
  busy: {...StyleSheet.absoluteFill, zIndex: 2, elevation: 5},
});
