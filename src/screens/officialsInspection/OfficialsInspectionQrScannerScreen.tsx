import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {QrScannerBase} from '../../components/scanner/QrScannerBase';
import {FloatingAppBar} from '../../components/screen/FloatingAppBar';
import {ScreenTitleType} from '../../components/screen/ScreenTitle';
import {
  officialsInspectionDismissScanErrorAction,
  officialsInspectionScanAction,
} from '../../rdx/officialsInspection/actions';
import {
  selectIsOfficialsInspectionScanInProgress,
  selectOfficialsInspectionScanError,
} from '../../rdx/officialsInspection/selectors';
import {useMount} from '../../utils/hooks/useMount';

/** Lets a city official scan a vehicle that is in the way. */
export function OfficialsInspectionQrScannerScreen() {
  const dispatch = useDispatch();
  const isScanning = useSelector(selectIsOfficialsInspectionScanInProgress);
  const error = useSelector(selectOfficialsInspectionScanError);
  // Clear the error when the screen opens, not when it closes. A pending scan request can still fail after the screen
  // has closed.
  useMount(() => void dispatch(officialsInspectionDismissScanErrorAction()));
  return (
    <View style={styles.screen} testID={$tid.screens.CheckInScreen.view}>
      <QrScannerBase
        isScannerEnabled={!isScanning && !error}
        onVehicleIdentifierDataReceived={({vehicleHandle, byScanner}) =>
          dispatch(officialsInspectionScanAction.request({vehicleHandle, isScanned: byScanner}))
        }
      />
      <FloatingAppBar headingType={ScreenTitleType.OfficialsInspection} leftButton="menu" />
      <DismissibleErrorDialog error={error} onDismiss={() => dispatch(officialsInspectionDismissScanErrorAction())} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
});
