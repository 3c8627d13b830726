import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {QrScannerBase} from '../../../components/scanner/QrScannerBase';
import type {VehicleIdentifierData} from '../../../rdx/camera/VehicleIdentifierData';
import {Colors, Text} from '../../../uikit';

/** Shows the scanner and its latest results, newest first. */
export function ScannerSection() {
  const [reports, setReports] = useState<VehicleIdentifierData[]>([]);
  return (
    <QrScannerBase
      scannerTextIntlId={$tk.views.RepairQrScannerScreen.scanQrCode}
      onVehicleIdentifierDataReceived={report => setReports([report, ...reports])}
    >
      <View style={styles.reports}>
        {reports.slice(0, 3).map(({vehicleHandle, byScanner}, index) => (
          <Text key={reports.length - index} type="BodySRegular" color={Colors.white} testID="gallery.scanner.report">
            {`${vehicleHandle.type} "${vehicleHandle.value}" ${byScanner ? 'scanned' : 'typed'}`}
          </Text>
        ))}
      </View>
    </QrScannerBase>
  );
}

const styles = StyleSheet.create({
  reports: {position: 'absolute', top: 8, left: 16, right: 16, pointerEvents: 'none'},
});
