import {type RouteProp, useRoute} from '@react-navigation/native';
import {useState} from 'react';
import {useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {returnToMap} from '../../app/navigation/returnToMap';
import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {QrScannerBase} from '../../components/scanner/QrScannerBase';
import {FloatingAppBar} from '../../components/screen/FloatingAppBar';
import {ScreenTitleType} from '../../components/screen/ScreenTitle';
import type {VehicleIdentifierData} from '../../rdx/camera/VehicleIdentifierData';
import {evaluateRebalanceTaskFailConditionAsyncAction} from '../../rdx/rebalance/actions';
import {isSameScooterId} from '../../rdx/vehicle/parseScooterId';
import {maskVehicleUuid} from '../../rdx/vehicle/vehicleLabels';

const intlIds = $tk.views.RebalanceDeployQrScannerScreen;

/** Asks the worker to scan the vehicle before deploying it, to make sure that it's the right one. */
export function RebalanceDeployQrScannerScreen() {
  const {vehicleUuid} = useRoute<RouteProp<AppParamList, 'RebalanceDeployQrScannerScreen'>>().params;
  const dispatch = useDispatch();
  const {formatMessage} = useIntl();
  const [error, setError] = useState<Error>();

  const compare = ({vehicleHandle}: VehicleIdentifierData) => {
    const scannedUuid = String(vehicleHandle.value);
    if (isSameScooterId(scannedUuid, vehicleUuid)) {
      dispatch(evaluateRebalanceTaskFailConditionAsyncAction.request({vehicle_uuid: vehicleUuid, is_scanned: true}));
      // Return without waiting for the response, because the map shows the result.
      returnToMap();
      return;
    }
    const codes = {scannedUuid: maskVehicleUuid(scannedUuid), targetUuid: maskVehicleUuid(vehicleUuid)};
    setError(new Error(formatMessage({id: intlIds.wrongVehicleErrorMessage}, codes)));
  };
  return (
    <View style={styles.screen} testID={$tid.screens.RebalanceDeployQrScannerScreen.view}>
      <QrScannerBase
        scannerTextIntlId={intlIds.scanQrCode}
        isScannerEnabled={!error}
        isInputAllowed={false}
        isFrameVINAllowed={false}
        onVehicleIdentifierDataReceived={compare}
      />
      <FloatingAppBar headingType={ScreenTitleType.Deployment} />
      <DismissibleErrorDialog error={error} onDismiss={() => setError(undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
});
