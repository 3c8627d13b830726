import {NavigationContext} from '@react-navigation/native';
import {useCallback, useContext, useId, useMemo, useRef, useState} from 'react';

import {useUnmount} from '../../../utils/hooks/useUnmount';
import {type CodeScanOptions, QRScannerOverlay} from './QRScannerOverlay';

interface PendingCodeScan {
  options: CodeScanOptions;
  answer: Promise<string | undefined>;
  finish: (text?: string) => void;
}

/**
 * Returns a function that opens a scanner and resolves with the scanned text, or with undefined if the worker goes
 * back. The caller must render the returned overlay.
 */
export function useQRScannerOverlay() {
  const navigation = useContext(NavigationContext);
  const id = useId();
  const current = useRef<PendingCodeScan>(undefined);
  const [scan, setScan] = useState<PendingCodeScan>();

  const scanQRCode = useCallback((options: CodeScanOptions = {}) => {
    if (current.current) return current.current.answer;
    let finish: PendingCodeScan['finish'] = () => {};
    const answer = new Promise<string | undefined>(resolve => {
      finish = text => {
        current.current = undefined;
        setScan(undefined);
        resolve(text);
      };
    });
    current.current = {options, answer, finish};
    setScan(current.current);
    return answer;
  }, []);
  useUnmount(() => current.current?.finish());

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
