import {useNavigation} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {QrScannerBase} from '../../components/scanner/QrScannerBase';
import {ScannerLoadingOverlay} from '../../components/scanner/ScannerLoadingOverlay';
import {FloatingAppBar} from '../../components/screen/FloatingAppBar';
import {ScreenTitleType} from '../../components/screen/ScreenTitle';
import type {VehicleIdentifierData} from '../../rdx/camera/VehicleIdentifierData';
import {
  getVehicleStateForRepairDismissErrorAction,
  vehicleStateForRepairAsyncActions,
  vehicleStateForRepairResetStateAction,
} from '../../rdx/service/vehicleAndReports/actions';
import {getVehicleAndReportsState, selectVehicleRecordErrorToShow} from '../../rdx/service/vehicleAndReports/selectors';
import {getVehicleDetailsAsyncAction} from '../../rdx/vehicle/details/actions';
import {useLatestRef} from '../../utils/hooks/useLatestRef';
import {useUnmount} from '../../utils/hooks/useUnmount';

/** Lets the mechanic scan a vehicle, then opens its repair card. */
export function RepairQrScannerScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const record = useSelector(getVehicleAndReportsState);
  const error = useSelector(selectVehicleRecordErrorToShow);
  // True from a scan until its vehicle's card opens or the worker dismisses the error.
  const [isLoading, setIsLoading] = useState(false);

  useEffect(() => {
    if (!isLoading || !record) return;
    // The scan has cleared the previous record, so this record belongs to the scanned vehicle. Reset `isLoading`, so
    // that later reloads don't open the card again.
    setIsLoading(false);
    navigation.navigate('RepairCardScreen');
  }, [isLoading, record, navigation]);

  // If the worker leaves during a lookup, drop its response. Otherwise, the map would show its error.
  const latestIsLoading = useLatestRef(isLoading);
  useUnmount(() => {
    if (latestIsLoading.current) dispatch(vehicleStateForRepairResetStateAction());
  });

  const repair = ({vehicleHandle, byScanner}: VehicleIdentifierData) => {
    if (isLoading) return;
    setIsLoading(true);
    dispatch(vehicleStateForRepairAsyncActions.request({vehicle_handle: vehicleHandle, is_scanned: byScanner}));
    dispatch(getVehicleDetailsAsyncAction.request({vehicleHandle, isScanned: byScanner}));
  };
  const dismissError = () => {
    setIsLoading(false);
    dispatch(getVehicleStateForRepairDismissErrorAction());
  };

  return (
    <View style={styles.screen} testID={$tid.screens.RepairQrScannerScreen.view}>
      <QrScannerBase
        scannerTextIntlId={$tk.views.RepairQrScannerScreen.scanQrCode}
        isScannerEnabled={!isLoading}
        onVehicleIdentifierDataReceived={repair}
      />
      <FloatingAppBar headingType={ScreenTitleType.Maintenance} />
      {isLoading && <ScannerLoadingOverlay />}
      {/* Errors that aren't from a scan belong to the repair card, which shows them itself. */}
      <DismissibleErrorDialog error={isLoading ? error : undefined} onDismiss={dismissError} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
});
