import {StyleSheet, View} from 'react-native';

import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {QrScannerBase} from '../../components/scanner/QrScannerBase';
import {ScannerLoadingOverlay} from '../../components/scanner/ScannerLoadingOverlay';
import {FloatingAppBar} from '../../components/screen/FloatingAppBar';
import {ScreenTitleType} from '../../components/screen/ScreenTitle';
import type {VehicleIdentifierData} from '../../rdx/camera/VehicleIdentifierData';

interface SafetyCheckQrScannerProps {
  onVehicleIdentifierDataReceived: (data: VehicleIdentifierData) => void;
  error?: Error | null;
  onErrorDismiss: () => void;
  isLoading: boolean;
}

export function SafetyCheckQrScanner({
  onVehicleIdentifierDataReceived,
  error,
  onErrorDismiss,
  isLoading,
}: SafetyCheckQrScannerProps) {
  return (
    <View style={styles.screen}>
      <QrScannerBase
        scannerTextIntlId={$tk.views.SafetyCheckQrScanner.scanQrCode}
        isFrameVINAllowed={false}
        // Keep scanning while an error is shown, because the next code may be the right one.
        isScannerEnabled={!isLoading || !!error}
        onVehicleIdentifierDataReceived={onVehicleIdentifierDataReceived}
      />
      {isLoading && <ScannerLoadingOverlay />}
      <FloatingAppBar headingType={ScreenTitleType.SafetyCheck} />
      <DismissibleErrorDialog error={error} onDismiss={onErrorDismiss} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
});
