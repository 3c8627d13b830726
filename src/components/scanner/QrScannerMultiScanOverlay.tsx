import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {QrScannerBase, type QrScannerBaseProps} from './QrScannerBase';
import {ScannedItemListSheet} from './ScannedItemListSheet';

interface QrScannerMultiScanOverlayProps<SwitchValue> extends Pick<
  QrScannerBaseProps<SwitchValue>,
  'onVehicleIdentifierDataReceived' | 'isCovered' | 'isFrameVINAllowed' | 'isInputAllowed' | 'switchSelector'
> {
  isVehicleScanInProgress?: boolean;
  /** Code of a vehicle that was scanned again. While this is set, the scanner is paused. */
  alreadyScannedVehicleIdentifier?: string;
  vehiclesCount?: number;
  titleId: string;
  scannerMessageId?: string;
  /** Rendered on top of the scanner and behind the sheet. */
  scannerChildren?: ReactNode;
  /** Content of the sheet: the list of scanned vehicles and its buttons. */
  children?: ReactNode;
}

/**
 * Scanner for several vehicles, with a bottom sheet that lists the scanned ones. Expanding the sheet pauses the
 * scanner.
 */
export function QrScannerMultiScanOverlay<SwitchValue>({
  isVehicleScanInProgress = false,
  alreadyScannedVehicleIdentifier,
  isCovered = false,
  vehiclesCount = 0,
  titleId,
  scannerMessageId,
  scannerChildren,
  children,
  ...scannerProps
}: QrScannerMultiScanOverlayProps<SwitchValue>) {
  const [isListExpanded, setIsListExpanded] = useState(false);
  return (
    <View collapsable={false} style={styles.screen}>
      <QrScannerBase
        {...scannerProps}
        isScannerEnabled={!isVehicleScanInProgress && !alreadyScannedVehicleIdentifier}
        isCovered={isCovered || isListExpanded}
        scannerTextIntlId={scannerMessageId}
        bottomMargin={120}
      />
      {scannerChildren}
      <ScannedItemListSheet
        count={vehiclesCount}
        titleIntlId={titleId}
        counterIntlId={$tk.views.QrScannerMultiScanOverlay.scannedNotice}
        counterIntlValues={{count: vehiclesCount}}
        onExpandedChange={setIsListExpanded}
      >
        {children}
      </ScannedItemListSheet>
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
