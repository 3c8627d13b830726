import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {QrScannerBase, type QrScannerBaseProps} from './QrScannerBase';
import {ScannedListSheet} from './ScannedListSheet';

interface QrScannerMultiScanOverlayProps<SwitchValue> extends Pick<
  QrScannerBaseProps<SwitchValue>,
  'onVehicleIdentifierDataReceived' | 'isCovered' | 'isFrameVINAllowed' | 'isInputAllowed' | 'switchSelector'
> {
  isVehicleScanInProgress?: boolean;
  /** Set while the screen tells the worker that this vehicle is in the list already. */
  alreadyScannedVehicleIdentifier?: string;
  vehiclesCount?: number;
  titleId: string;
  scannerMessageId?: string;
  /** Drawn over the scanner and under the sheet. */
  scannerChildren?: ReactNode;
  /** The list and its buttons. */
  children?: ReactNode;
}

/** A scanner for several vehicles, with a sheet that holds what was scanned. Raising the sheet pauses the scanner. */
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
      <ScannedListSheet
        count={vehiclesCount}
        titleIntlId={titleId}
        counterIntlId={$tk.views.QrScannerMultiScanOverlay.scannedNotice}
        counterIntlValues={{count: vehiclesCount}}
        onExpandedChange={setIsListExpanded}
      >
        {children}
      </ScannedListSheet>
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
