import {useNavigation} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {QrScannerBase} from '../../../components/scanner/QrScannerBase';
import {ScannerLoadingOverlay} from '../../../components/scanner/ScannerLoadingOverlay';
import {FloatingAppBar} from '../../../components/screen/FloatingAppBar';
import {batteryLoadDetailsForServiceAsyncAction} from '../../../rdx/batteryInventory/maintenance/actions';
import {useBatteryDetailsForService} from './useBatteryDetailsForService';

const intlIds = $tk.views.BatteryMaintenanceRepairScanScreen;

/** Lets the mechanic scan a battery, then opens its repair card. */
export function BatteryRepairScanScreen() {
  const {navigate} = useNavigation();
  const dispatch = useDispatch();
  const [code, setCode] = useState<string | null>(null);
  const {details, isLoading, error} = useBatteryDetailsForService(code);
  const isFound = !!details;

  useEffect(() => {
    if (code === null || !isFound) return;
    // Reset the code. Otherwise, a later response for this battery would open the card again.
    setCode(null);
    navigate('BatteryMaintenanceRepairCardScreen', {scannedBatteryCode: code});
  }, [code, isFound, navigate]);

  const load = (scannedCode: string) => {
    if (!scannedCode || code !== null) return;
    setCode(scannedCode);
    dispatch(batteryLoadDetailsForServiceAsyncAction.request({scanned_code: scannedCode}));
  };
  return (
    <View style={styles.screen}>
      <QrScannerBase
        scannerTextIntlId={intlIds.scannerMessage}
        isInputAllowed={false}
        bottomMargin={120}
        isScannerEnabled={code === null}
        onVehicleIdentifierDataReceived={({vehicleHandle: {value}}) => load(String(value ?? ''))}
      />
      <FloatingAppBar headingIntlId={intlIds.title} />
      {isLoading && <ScannerLoadingOverlay />}
      <DismissibleErrorDialog
        error={error}
        onDismiss={() => {
          dispatch(batteryLoadDetailsForServiceAsyncAction.cancel());
          setCode(null);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
