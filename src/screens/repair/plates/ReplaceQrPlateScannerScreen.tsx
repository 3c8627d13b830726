import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../../app/navigation/AppParamList';
import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {ErrorDialog} from '../../../components/dialogs/ErrorDialog';
import {QrScannerBase} from '../../../components/scanner/QrScannerBase';
import {ScannerLoadingOverlay} from '../../../components/scanner/ScannerLoadingOverlay';
import {FloatingAppBar} from '../../../components/screen/FloatingAppBar';
import {ScreenTitleType} from '../../../components/screen/ScreenTitle';
import type {VehicleHandle} from '../../../gen/didodoVazaz/records/VehicleHandle';
import type {VehicleIdentifierData} from '../../../rdx/camera/VehicleIdentifierData';
import type {RootState} from '../../../rdx/rootState';
import {
  resetReplaceQRPlateState,
  setReplaceQRPlateReplacementUuid,
  setReplaceQRPlateVehicleIdentifier,
} from '../../../rdx/service/replaceQrPlate/actions';
import {ReplaceQRPlateScannerMode} from '../../../rdx/service/replaceQrPlate/ReplaceQRPlateScannerMode';
import {selectReplaceQRPlateVehicleId} from '../../../rdx/service/replaceQrPlate/selectors';
import {selectReportedVehicle} from '../../../rdx/service/vehicleAndReports/selectors';
import {dismissVehicleDetailsError, getVehicleDetailsAsyncAction} from '../../../rdx/vehicle/details/actions';
import {
  selectVehicleDetailsByHandle,
  selectVehicleDetailsByIdentifier,
  selectVehicleDetailsIsLoading,
  selectVehicleDetailsLoadingError,
} from '../../../rdx/vehicle/details/selectors';
import {isSameScooterId, isSupposedScooterUUID} from '../../../rdx/vehicle/parseScooterId';
import {useUnmount} from '../../../utils/hooks/useUnmount';

const intlIds = $tk.views.ReplaceQRPlateScannerScreen;

/**
 * Lets the mechanic scan the old QR plate of the vehicle under repair, then the new one. Each scan uses its own
 * instance of this screen.
 */
export function ReplaceQrPlateScannerScreen() {
  const navigation = useNavigation();
  const {mode} = useRoute<RouteProp<AppParamList, 'ReplaceQRPlateScannerScreen'>>().params;
  const isForNewPlate = mode === ReplaceQRPlateScannerMode.SCAN_NEW;
  const dispatch = useDispatch();
  const [soughtHandle, setSoughtHandle] = useState<VehicleHandle>();
  const [messageIntlId, setMessageIntlId] = useState<string>();
  const repairedUuid = useSelector(selectReportedVehicle)?.uuid;
  const oldUuid = useSelector((state: RootState) =>
    selectVehicleDetailsByIdentifier(state, selectReplaceQRPlateVehicleId(state)),
  )?.uuid;
  const found = useSelector((state: RootState) => soughtHandle && selectVehicleDetailsByHandle(state, soughtHandle));
  const isLoading = useSelector(selectVehicleDetailsIsLoading);
  const error = useSelector(selectVehicleDetailsLoadingError);

  useUnmount(() => {
    if (!isForNewPlate) dispatch(resetReplaceQRPlateState());
  });
  useEffect(() => {
    if (!found) return;
    setSoughtHandle(undefined);
    if (found.uuid !== repairedUuid) {
      setMessageIntlId($tk.errors.vehicleAnotherUUID);
      return;
    }
    dispatch(setReplaceQRPlateVehicleIdentifier(found.vehicle_id));
    navigation.navigate('ReplaceQRPlateConfirmationScreen');
  }, [found, repairedUuid, dispatch, navigation]);

  const receiveNewUuid = (uuid: string) => {
    if (isSameScooterId(uuid, oldUuid ?? '')) {
      setMessageIntlId(intlIds.theSameUUIDErrorMessage);
    } else if (!isSupposedScooterUUID(uuid)) {
      setMessageIntlId(intlIds.theInvalidUUIDErrorMessage);
    } else {
      dispatch(setReplaceQRPlateReplacementUuid(uuid));
      navigation.goBack();
    }
  };
  const receive = ({vehicleHandle, byScanner}: VehicleIdentifierData) => {
    if (isForNewPlate) {
      receiveNewUuid(vehicleHandle.value);
    } else {
      setSoughtHandle(vehicleHandle);
      dispatch(getVehicleDetailsAsyncAction.request({vehicleHandle, isScanned: byScanner}));
    }
  };
  return (
    <View style={styles.screen}>
      <QrScannerBase
        scannerTextIntlId={isForNewPlate ? intlIds.nextQRHint : intlIds.previousQRHint}
        isInputAllowed={!isForNewPlate}
        isScannerEnabled={!isLoading && !error && !messageIntlId}
        onVehicleIdentifierDataReceived={receive}
      />
      <FloatingAppBar headingType={ScreenTitleType.QRPlateReplacement} />
      {isLoading && <ScannerLoadingOverlay />}
      <DismissibleErrorDialog
        error={error}
        onDismiss={() => {
          setSoughtHandle(undefined);
          dispatch(dismissVehicleDetailsError({vehicleHandle: soughtHandle}));
        }}
      />
      <ErrorDialog
        isVisible={messageIntlId !== undefined}
        errorTitleIntl={intlIds.defaultErrorTitle}
        errorMessageIntl={messageIntlId}
        buttonIntl={$tk.actions.dismiss}
        onDialogButtonPress={() => setMessageIntlId(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
});
