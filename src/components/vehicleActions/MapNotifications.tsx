import {useIsFocused} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {getIsCollectionInProgress, selectIsVehicleActionPending} from '../../rdx/collection/collectVehicle/selectors';
import {selectLicensePlateReplacementSuccessful} from '../../rdx/collection/licensePlateReplacement/selectors';
import {selectIsDeploymentInProgress} from '../../rdx/deploy/deployVehicle/selectors';
import {selectIsRebalanceCheckInProgress} from '../../rdx/rebalance/selectors';
import type {RootState} from '../../rdx/rootState';
import {LicensePlateSuccessSnackbar} from '../licensePlate/LicensePlateSuccessSnackbar';
import {LoadingOverlay} from '../modals/LoadingOverlay';
import {BatterySwapCompletionModal} from './BatterySwapCompletionModal';
import {FailBatterySwapTopOverlay} from './FailBatterySwapTopOverlay';
import {MainActionDialogs} from './MainActionDialogs';
import {OpenBatteryCompartmentTopOverlay} from './OpenBatteryCompartmentTopOverlay';
import {RingTopOverlay} from './RingTopOverlay';
import {UndoCollectTopOverlay} from './UndoCollectTopOverlay';
import {UndoDeployTopOverlay} from './UndoDeployTopOverlay';
import {UnlockTopOverlay} from './UnlockTopOverlay';
import {VehicleStateErrorDialog} from './VehicleStateErrorDialog';

const selectIsActionInProgress = (state: RootState) =>
  getIsCollectionInProgress(state) ||
  selectIsVehicleActionPending(state) ||
  selectIsRebalanceCheckInProgress(state) ||
  selectIsDeploymentInProgress(state);

/** What a map tells about the things done on it. One map may lie over another: what asks for an answer, only the focused one shows. */
export function MapNotifications() {
  const isFocused = useIsFocused();
  const isBusy = useSelector(selectIsActionInProgress);
  const isPlateReplaced = useSelector(selectLicensePlateReplacementSuccessful);
  return (
    <>
      <UnlockTopOverlay />
      <RingTopOverlay />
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
            // A collect that waits for the record goes on without it, and then there is nothing to tell.
            <VehicleStateErrorDialog />
          )}
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // Above the actions, which lie above the sheet.
  busy: {...StyleSheet.absoluteFill, zIndex: 2, elevation: 5},
});
