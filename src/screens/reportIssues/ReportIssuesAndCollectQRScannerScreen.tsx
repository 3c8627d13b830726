import {useFocusEffect, useIsFocused} from '@react-navigation/native';
import {useCallback, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {QrScannerBase} from '../../components/scanner/QrScannerBase';
import {FloatingAppBar} from '../../components/screen/FloatingAppBar';
import {ScreenTitleType} from '../../components/screen/ScreenTitle';
import type {VehicleHandle} from '../../gen/didodoVazaz/records/VehicleHandle';
import {setVehicleToReportIssuesAction} from '../../rdx/reportIssues/actions';
import type {RootState} from '../../rdx/rootState';
import {dismissVehicleDetailsError, getVehicleDetailsAsyncAction} from '../../rdx/vehicle/details/actions';
import {selectVehicleDetailsByHandle, selectVehicleDetailsErrorByHandle} from '../../rdx/vehicle/details/selectors';

/** Lets the worker scan a vehicle, then starts an issue report for it. */
export function ReportIssuesAndCollectQRScannerScreen() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const [vehicleHandle, setVehicleHandle] = useState<VehicleHandle>();
  const uuid = useSelector(
    (state: RootState) => vehicleHandle && selectVehicleDetailsByHandle(state, vehicleHandle)?.uuid,
  );
  const error = useSelector(
    (state: RootState) => vehicleHandle && selectVehicleDetailsErrorByHandle(state, vehicleHandle),
  );
  useFocusEffect(
    useCallback(() => {
      if (vehicleHandle) dispatch(getVehicleDetailsAsyncAction.request({vehicleHandle}));
    }, [dispatch, vehicleHandle]),
  );
  useEffect(() => {
    if (isFocused && uuid) dispatch(setVehicleToReportIssuesAction({vehicle_uuid: uuid}));
  }, [dispatch, isFocused, uuid]);
  return (
    <View style={styles.screen}>
      <QrScannerBase
        scannerTextIntlId={$tk.views.ReportIssuesAndCollectQRScannerScreen.message}
        isScannerEnabled={!error}
        onVehicleIdentifierDataReceived={data => setVehicleHandle(data.vehicleHandle)}
      />
      <FloatingAppBar headingType={ScreenTitleType.Collection} />
      <DismissibleErrorDialog
        error={error}
        onDismiss={() => {
          setVehicleHandle(undefined);
          dispatch(dismissVehicleDetailsError({vehicleHandle}));
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
});
