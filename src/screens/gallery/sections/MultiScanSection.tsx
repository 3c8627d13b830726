import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {MultiScanNotificationConsumer} from '../../../components/notices/MultiScanNotificationConsumer';
import {QrScannerMultiScanOverlay} from '../../../components/scanner/QrScannerMultiScanOverlay';
import type {VehicleIdentifierData} from '../../../rdx/camera/VehicleIdentifierData';
import {Button} from '../../../uikit';

/** Shows the scanner for several vehicles and lists the scanned ones. Press a vehicle to remove it from the list. */
export function MultiScanSection() {
  const [codes, setCodes] = useState<string[]>([]);
  const [repeated, setRepeated] = useState<string>();
  const onScan = ({vehicleHandle: {value}}: VehicleIdentifierData) => {
    if (codes.includes(value)) setRepeated(value);
    else setCodes([...codes, value]);
  };
  return (
    <>
      <QrScannerMultiScanOverlay
        titleId={$tk.views.PutOnHoldQrScannerScreen.putOnHoldTitle}
        scannerMessageId={$tk.views.PutOnHoldQrScannerScreen.scannerMessage}
        vehiclesCount={codes.length}
        alreadyScannedVehicleIdentifier={repeated}
        onVehicleIdentifierDataReceived={onScan}
      >
        <View style={styles.list}>
          {codes.map(code => (
            <Button
              key={code}
              type="Secondary"
              testID="gallery.multiScan.vehicle"
              onPress={() => setCodes(codes.filter(other => other !== code))}
            >
              {code}
            </Button>
          ))}
        </View>
      </QrScannerMultiScanOverlay>
      <MultiScanNotificationConsumer alreadyScannedIdentifier={repeated} onClose={() => setRepeated(undefined)} />
    </>
  );
}

const styles = StyleSheet.create({list: {gap: 8, padding: 24}});
