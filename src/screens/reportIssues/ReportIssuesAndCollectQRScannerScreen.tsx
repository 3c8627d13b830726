import {useFocusEffect, useIsFocused, useNavigation} from '@react-navigation/native';
import {useCallback, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {useDispatch, useSelector} from 'react-redux';

import {QrScannerBase} from '../../components/scanner/QrScannerBase';
import {Accent} from '../../components/screen/Accent';
import {AppBarTransparent} from '../../components/screen/AppBarTransparent';
import {ScreenTitleType} from '../../components/screen/ScreenTitle';
import type {VehicleHandle} from '../../gen/didodoVazaz/records/VehicleHandle';
import {setVehicleToReportIssuesAction} from '../../rdx/reportIssues/actions';
import type {RootState} from '../../rdx/rootState';
import {getVehicleDetailsAsyncAction} from '../../rdx/vehicle/details/actions';
import {selectVehicleDetailsByHandle} from '../../rdx/vehicle/details/selectors';

/** Whatever vehicle is scanned here is the one that is reported. */
export function ReportIssuesAndCollectQRScannerScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const [vehicleHandle, setVehicleHandle] = useState<VehicleHandle>();
  const uuid = useSelector(
    (state: RootState) => vehicleHandle && selectVehicleDetailsByHandle(state, vehicleHandle)?.uuid,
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
        isScannerEnabled
        onVehicleIdentifierDataReceived={data => setVehicleHandle(data.vehicleHandle)}
      />
      <SafeAreaView edges={['top']} style={styles.bar}>
        <AppBarTransparent
          accent={Accent.LIGHT}
          headingType={ScreenTitleType.Collection}
          actionButtonIcon="arrow-left"
          onActionButtonPress={() => navigation.goBack()}
        />
      </SafeAreaView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  bar: {position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none'},
});
