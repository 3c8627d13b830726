import {BottomSheetScrollView} from '@gorhom/bottom-sheet';
import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector, useStore} from 'react-redux';

import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {LoadingOverlay} from '../../components/modals/LoadingOverlay';
import {useToast} from '../../components/notices/useToast';
import {QrScannerMultiScanOverlay} from '../../components/scanner/QrScannerMultiScanOverlay';
import {useSequentialCodeHandler} from '../../components/scanner/useSequentialCodeHandler';
import {FloatingAppBar} from '../../components/screen/FloatingAppBar';
import {Footer} from '../../components/screen/Footer';
import {ScreenTitleType} from '../../components/screen/ScreenTitle';
import type {VehicleHandle} from '../../gen/didodoVazaz/records/VehicleHandle';
import {
  deploySessionClear,
  deploySessionLockAllVehicles,
  deploySessionLockAllVehiclesDismissError,
  deploySessionPrepareDismissError,
  deploySessionPrepareDismissWarning,
  deploySessionPrepareResetNetworkState,
  deploySessionPrepareStartByVehicleHandle,
} from '../../rdx/deploy/deploySession/actions';
import {
  selectDeploySessionLockAllVehiclesError,
  selectDeploySessionPrepareError,
  selectDeploySessionPrepareWarning,
  selectDeploySessionScannedVehiclesMap,
  selectHasDeploySessionVehicleToLock,
  selectIsDeploySessionLockAllVehiclesInProgress,
  selectIsDeploySessionPrepareRequestInProgress,
  selectIsDeploySessionPrepareRequestSuccess,
} from '../../rdx/deploy/deploySession/selectors';
import type {RootState} from '../../rdx/rootState';
import {Button} from '../../uikit';
import {useMount} from '../../utils/hooks/useMount';
import {useOnBecomingTrue} from '../../utils/hooks/useOnBecomingTrue';
import {DeploySessionVehiclesList} from './DeploySessionVehiclesList';
import {LockAllButton} from './LockAllButton';
import {useDeploySessionVehiclesList} from './useDeploySessionVehiclesList';

const intlIds = $tk.views.DeploySessionScannerScreen;
const ids = $tid.screens.DeploySessionScannerScreen;

/**
 * Shows a toast whenever a vehicle has been prepared for deployment. Ignores successful requests from earlier sessions.
 */
function NotificationsConsumer() {
  const dispatch = useDispatch();
  const {showToast} = useToast();
  const isPrepared = useSelector(selectIsDeploySessionPrepareRequestSuccess);
  useOnBecomingTrue(isPrepared, () =>
    showToast({
      messageIntlId: intlIds.vehicleUnlockedNotice,
      topOffset: 200,
      onPress: () => dispatch(deploySessionPrepareResetNetworkState()),
    }),
  );
  return null;
}

function DeployScannerErrorDialogs({lastScanned}: {lastScanned?: VehicleHandle}) {
  const dispatch = useDispatch();
  const prepareError = useSelector(selectDeploySessionPrepareError);
  const prepareWarning = useSelector(selectDeploySessionPrepareWarning);
  const lockError = useSelector(selectDeploySessionLockAllVehiclesError);
  const code = lastScanned && String(lastScanned.value);
  return (
    <>
      <DismissibleErrorDialog
        error={prepareError}
        targetName={code}
        onDismiss={() => dispatch(deploySessionPrepareDismissError())}
      />
      <DismissibleErrorDialog
        error={prepareWarning}
        targetName={code}
        onDismiss={() => dispatch(deploySessionPrepareDismissWarning())}
      />
      <DismissibleErrorDialog
        error={lockError}
        onDismiss={() => dispatch(deploySessionLockAllVehiclesDismissError())}
      />
    </>
  );
}

/**
 * Lets the worker scan the vehicles of a deploy session. The session ends when this screen is closed, unless a vehicle is
 * still unlocked. In that case, the worker can return to the list and lock the vehicle.
 */
export function DeploySessionScannerScreen() {
  const navigation = useNavigation();
  const store = useStore<RootState>();
  const vehicles = useDeploySessionVehiclesList();
  const scannedVehicles = useSelector(selectDeploySessionScannedVehiclesMap);
  const isPreparing = useSelector(selectIsDeploySessionPrepareRequestInProgress);
  const isLocking = useSelector(selectIsDeploySessionLockAllVehiclesInProgress);
  const hasError = !!useSelector(
    (state: RootState) => selectDeploySessionPrepareError(state) || selectDeploySessionPrepareWarning(state),
  );
  const [lastScanned, setLastScanned] = useState<VehicleHandle>();
  useMount(() => {
    const endSessionIfAllLocked = () => {
      if (!selectHasDeploySessionVehicleToLock(store.getState())) store.dispatch(deploySessionClear());
    };
    // The vehicles may have locked themselves while this screen was closed.
    endSessionIfAllLocked();
    // Dismiss any error of a scan that failed while this screen was closed.
    store.dispatch(deploySessionPrepareDismissError());
    return endSessionIfAllLocked;
  });

  const prepare = useSequentialCodeHandler({
    selectIsBusy: selectIsDeploySessionPrepareRequestInProgress,
    isPending: hasError,
    makeRequest: ({vehicleHandle, byScanner}) => {
      setLastScanned(vehicleHandle);
      return deploySessionPrepareStartByVehicleHandle({vehicle_handle: vehicleHandle, is_scanned: byScanner});
    },
  });
  return (
    <View style={styles.screen} testID={ids.view}>
      <QrScannerMultiScanOverlay
        titleId={intlIds.title}
        scannerMessageId={intlIds.scannerMessage}
        isFrameVINAllowed={false}
        // Pause scanning while an error is shown. The rejected code is still in front of the camera, and scanning it
        // again would clear the error.
        isVehicleScanInProgress={isPreparing || isLocking || hasError}
        vehiclesCount={vehicles.length}
        onVehicleIdentifierDataReceived={prepare}
        scannerChildren={<FloatingAppBar headingType={ScreenTitleType.DeploySession} />}
      >
        <BottomSheetScrollView style={styles.list}>
          <DeploySessionVehiclesList vehicles={vehicles} />
        </BottomSheetScrollView>
        <Footer style={styles.buttons}>
          <Button
            disabled={vehicles.length === 0 || isPreparing}
            intlId={intlIds.finishDeploymentLabel}
            onPress={() => navigation.navigate('DeploySessionPictureScreen')}
            testID={ids.continueDeploymentButton}
          />
          <LockAllButton
            scannedVehicles={scannedVehicles}
            isLocking={isLocking}
            onPress={() => store.dispatch(deploySessionLockAllVehicles.request())}
            testID={ids.lockAllButton}
          />
        </Footer>
      </QrScannerMultiScanOverlay>
      {isLocking && <LoadingOverlay />}
      <NotificationsConsumer />
      <DeployScannerErrorDialogs lastScanned={lastScanned} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  list: {flex: 1},
  buttons: {gap: 16},
});
