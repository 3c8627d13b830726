import {NavigationContext} from '@react-navigation/native';
import {useContext, useId, useMemo, useRef, useState} from 'react';

import {useLatestRef} from '../../../utils/hooks/useLatestRef';
import {useUnmount} from '../../../utils/hooks/useUnmount';
import {type CodeScanOptions, QRScannerOverlay} from './QRScannerOverlay';

interface PendingCodeScan {
  options: CodeScanOptions;
  finish: (text?: string) => void;
}

/**
 * Returns a function that opens a scanner and resolves with the scanned text, or with undefined if the worker goes
 * back. The caller must render the returned overlay.
 */
export function useQRScannerOverlay() {
  const navigation = useContext(NavigationContext);
  const id = useId();
  const [scan, setScan] = useState<PendingCodeScan>();
  const latestScan = useLatestRef(scan);
  const pendingResult = useRef<Promise<string | undefined>>(undefined);

  const scanQRCode = (options: CodeScanOptions = {}) => {
    // If the scanner is already open, return the same promise.
    pendingResult.current ??= new Promise<string | undefined>(resolve => {
      const finish = (text?: string) => {
        pendingResult.current = undefined;
        setScan(undefined);
        resolve(text);
      };
      setScan({options, finish});
    });
    return pendingResult.current;
  };
  useUnmount(() => latestScan.current?.finish());

  // Some callers pass the overlay to `useRenderInPortal`, which updates the portal for each new element. So create an
  // element only when the scan changes.
  const overlay = useMemo(
    () =>
      scan ? (
        // The overlay is rendered outside the navigator. Without this context, the camera couldn't tell whether its
        // screen is focused.
        <NavigationContext key={`QRScannerOverlay${id}`} value={navigation}>
          <QRScannerOverlay {...scan.options} onQrCodeScanned={scan.finish} onGoBackPress={() => scan.finish()} />
        </NavigationContext>
      ) : null,
    [scan, id, navigation],
  );
  return {scanQRCode, QRScannerOverlay: overlay};
}

export type ScanQRCodeFunction = ReturnType<typeof useQRScannerOverlay>['scanQRCode'];
