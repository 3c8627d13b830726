import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {QrScannerBase, type QrScannerBaseProps} from '../../../components/scanner/QrScannerBase';
import {ScannedItemListSheet} from '../../../components/scanner/ScannedItemListSheet';
import {ScannerLoadingOverlay} from '../../../components/scanner/ScannerLoadingOverlay';
import type {TextProps} from '../../../uikit';

export interface BatteryQrScannerOverlayProps<SwitchValue> extends Pick<
  QrScannerBaseProps<SwitchValue>,
  'isScannerEnabled' | 'isCodeFinished' | 'switchSelector'
> {
  onBatteryScan: (code: string) => void;
  /** True while a scanned battery is being looked up. */
  isInProgress: boolean;
  scannedCount: number;
  titleIntlId: string;
  scannerMessageIntlId: string;
  scannerMessageIntlValues?: TextProps['intlValues'];
  bottomSheetTitleIntlId?: string;
  /** Rendered on top of the scanner, but behind the sheet. */
  scannerChildren?: ReactNode;
  /** Content of the sheet. */
  children?: ReactNode;
}

/** Scanner for several batteries, with a bottom sheet that lists them. Expanding the sheet pauses the scanner. */
export function BatteryQrScannerOverlay<SwitchValue>({
  onBatteryScan,
  isInProgress,
  scannedCount,
  titleIntlId,
  scannerMessageIntlId,
  scannerMessageIntlValues,
  bottomSheetTitleIntlId = titleIntlId,
  scannerChildren,
  children,
  isScannerEnabled = true,
  isCodeFinished,
  switchSelector,
}: BatteryQrScannerOverlayProps<SwitchValue>) {
  const [isListExpanded, setIsListExpanded] = useState(false);
  return (
    <View collapsable={false} style={styles.screen}>
      <QrScannerBase
        scannerTextIntlId={scannerMessageIntlId}
        scannerTextIntlValues={scannerMessageIntlValues}
        isInputAllowed={false}
        bottomMargin={120}
        switchSelector={switchSelector}
        isScannerEnabled={isScannerEnabled && !isInProgress}
        isCovered={isListExpanded}
        isCodeFinished={isCodeFinished}
        onVehicleIdentifierDataReceived={({vehicleHandle: {value}}) => {
          if (value) onBatteryScan(String(value));
        }}
      />
      {scannerChildren}
      {children && (
        <ScannedItemListSheet
          count={scannedCount}
          titleIntlId={bottomSheetTitleIntlId}
          counterIntlId={$tk.views.BatteryInventoryMultiBatteryQRScannerOverlay.scannedCounter}
          counterIntlValues={{scannedCount}}
          onExpandedChange={setIsListExpanded}
          staysExpanded
        >
          {children}
        </ScannedItemListSheet>
      )}
      {isInProgress && <ScannerLoadingOverlay />}
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
