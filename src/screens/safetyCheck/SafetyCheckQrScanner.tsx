import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';

import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {LoadingOverlay} from '../../components/modals/LoadingOverlay';
import {QrScannerBase} from '../../components/scanner/QrScannerBase';
import {Accent} from '../../components/screen/Accent';
import {AppBarTransparent} from '../../components/screen/AppBarTransparent';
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
  const navigation = useNavigation();
  return (
    <View style={styles.screen}>
      <QrScannerBase
        scannerTextIntlId={$tk.views.SafetyCheckQrScanner.scanQrCode}
        isFrameVINAllowed={false}
        // It reads on while an error shows: the next code may be the right one.
        isScannerEnabled={!isLoading || !!error}
        onVehicleIdentifierDataReceived={onVehicleIdentifierDataReceived}
      />
      {isLoading && <LoadingOverlay />}
      <SafeAreaView edges={['top']} style={styles.bar}>
        <AppBarTransparent
          accent={Accent.LIGHT}
          headingType={ScreenTitleType.SafetyCheck}
          actionButtonIcon="arrow-left"
          onActionButtonPress={() => navigation.goBack()}
        />
      </SafeAreaView>
      <DismissibleErrorDialog error={error} onDismiss={onErrorDismiss} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  bar: {position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none'},
});
