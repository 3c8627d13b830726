import {useNavigation} from '@react-navigation/native';
import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {LoadingOverlay} from '../../components/modals/LoadingOverlay';
import {QrScannerBase} from '../../components/scanner/QrScannerBase';
import {Accent} from '../../components/screen/Accent';
import {AppBarTransparent} from '../../components/screen/AppBarTransparent';
import {ScreenTitleType} from '../../components/screen/ScreenTitle';
import type {VehicleIdentifierData} from '../../rdx/camera/VehicleIdentifierData';
import {
  getVehicleStateForRepairDismissErrorAction,
  vehicleStateForRepairAsyncActions,
} from '../../rdx/service/vehicleAndReports/actions';
import {
  getVehicleAndReportsState,
  getVehicleStateRequestErrorState,
} from '../../rdx/service/vehicleAndReports/selectors';
import {getVehicleDetailsAsyncAction} from '../../rdx/vehicle/details/actions';

/** Takes the vehicle of a code into repair and opens its card. */
export function RepairQrScannerScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const record = useSelector(getVehicleAndReportsState);
  const {error} = useSelector(getVehicleStateRequestErrorState);
  const [isLoading, setIsLoading] = useState(false);
  const [shownError, setShownError] = useState<Error>();
  // An error that was stored before is none of this screen's.
  const previousError = useRef(error);

  useEffect(() => {
    const isNewError = error !== undefined && error !== previousError.current;
    previousError.current = error;
    // The card above may have told of it already.
    if (!error) setShownError(undefined);
    if (isNewError) {
      // The card above reloads in silence: its failure would greet whoever comes back.
      if (isLoading) setShownError(error);
    } else if (isLoading && record) {
      // The scan has emptied the record, so this is its answer. A reload moves no screen.
      setIsLoading(false);
      navigation.navigate('RepairCardScreen');
    }
  }, [error, isLoading, record, navigation]);

  const repair = ({vehicleHandle, byScanner}: VehicleIdentifierData) => {
    if (isLoading || shownError) return;
    setIsLoading(true);
    dispatch(vehicleStateForRepairAsyncActions.request({vehicle_handle: vehicleHandle, is_scanned: byScanner}));
    dispatch(getVehicleDetailsAsyncAction.request({vehicleHandle, isScanned: byScanner}));
  };
  const dismissError = () => {
    setShownError(undefined);
    setIsLoading(false);
    dispatch(getVehicleStateForRepairDismissErrorAction());
  };

  return (
    <View style={styles.screen} testID={$tid.screens.RepairQrScannerScreen.view}>
      <QrScannerBase
        scannerTextIntlId={$tk.views.RepairQrScannerScreen.scanQrCode}
        isScannerEnabled={!isLoading && !shownError}
        onVehicleIdentifierDataReceived={repair}
      />
      <SafeAreaView edges={['top']} style={styles.bar}>
        <AppBarTransparent
          accent={Accent.LIGHT}
          headingType={ScreenTitleType.Maintenance}
          actionButtonIcon="arrow-left"
          onActionButtonPress={() => navigation.goBack()}
        />
      </SafeAreaView>
      {isLoading && <LoadingOverlay />}
      <DismissibleErrorDialog error={shownError} onDismiss={dismissError} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  bar: {position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none'},
});
