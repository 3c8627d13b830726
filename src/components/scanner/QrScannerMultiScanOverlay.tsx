import type BottomSheet from '@gorhom/bottom-sheet';
import {type ReactNode, useLayoutEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors, Text} from '../../uikit';
import {BottomSheetWithHandle} from '../sheets/BottomSheetWithHandle';
import {QrScannerBase, type QrScannerBaseProps} from './QrScannerBase';

interface QrScannerMultiScanOverlayProps<SwitchValue> extends Pick<
  QrScannerBaseProps<SwitchValue>,
  'onVehicleIdentifierDataReceived' | 'isFrameVINAllowed' | 'isInputAllowed' | 'switchSelector'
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

const PEEK_HEIGHT = 95;
const CLOSED = -1;
const PEEK = 0;
const snapPoints = [PEEK_HEIGHT, '93.5%'];

/** A scanner for several vehicles, with a sheet that holds what was scanned. Raising the sheet pauses the scanner. */
export function QrScannerMultiScanOverlay<SwitchValue>({
  isVehicleScanInProgress = false,
  alreadyScannedVehicleIdentifier,
  vehiclesCount = 0,
  titleId,
  scannerMessageId,
  scannerChildren,
  children,
  ...scannerProps
}: QrScannerMultiScanOverlayProps<SwitchValue>) {
  const sheet = useRef<BottomSheet>(null);
  const [isRaised, setIsRaised] = useState(false);
  const hasVehicles = vehiclesCount > 0;
  const [hadVehiclesAtStart] = useState(hasVehicles);
  // The sheet ignores requests until it is laid out, but never its first position.
  const [isSheetNeeded, setIsSheetNeeded] = useState(hasVehicles);
  if (hasVehicles && !isSheetNeeded) setIsSheetNeeded(true);
  useLayoutEffect(() => {
    if (vehiclesCount > 0) sheet.current?.snapToIndex(PEEK);
    else sheet.current?.close();
  }, [vehiclesCount]);

  return (
    <View style={styles.screen}>
      <QrScannerBase
        {...scannerProps}
        isScannerEnabled={!isVehicleScanInProgress && !alreadyScannedVehicleIdentifier && !isRaised}
        scannerTextIntlId={scannerMessageId}
        bottomMargin={120}
      />
      {scannerChildren}
      {isSheetNeeded && (
        <BottomSheetWithHandle
          ref={sheet}
          index={hasVehicles ? PEEK : CLOSED}
          animateOnMount={!hadVehiclesAtStart}
          snapPoints={snapPoints}
          onChange={index => setIsRaised(index > PEEK)}
        >
          <View style={styles.header}>
            <Text type="HeadingS" intlId={titleId} />
            <Text
              type="BodyMRegular"
              intlId={$tk.views.QrScannerMultiScanOverlay.scannedNotice}
              intlValues={{count: vehiclesCount}}
            />
          </View>
          <View style={styles.content}>{children}</View>
        </BottomSheetWithHandle>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  header: {
    paddingHorizontal: 24,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.border.separator,
    backgroundColor: Colors.layer.floor1,
  },
  content: {flex: 1},
});
