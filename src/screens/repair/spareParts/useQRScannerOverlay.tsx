import {NavigationContext} from '@react-navigation/native';
import {useCallback, useContext, useId, useMemo, useRef, useState} from 'react';

import {useUnmount} from '../../../utils/hooks/useUnmount';
import {QRScannerOverlay, type ScanOptions} from './QRScannerOverlay';

interface PendingScan {
  options: ScanOptions;
  answer: Promise<string | undefined>;
  finish: (text?: string) => void;
}

/** Opens a scanner and waits for its text, or for nothing when the worker backs out. Its owner draws the overlay. */
export function useQRScannerOverlay() {
  const navigation = useContext(NavigationContext);
  const id = useId();
  const current = useRef<PendingScan>(undefined);
  const [scan, setScan] = useState<PendingScan>();

  const scanQRCode = useCallback((options: ScanOptions = {}) => {
    if (current.current) return current.current.answer;
    let finish: PendingScan['finish'] = () => {};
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
        // Above the screens the camera could not tell whether its own one is in front.
        <NavigationContext key={`QRScannerOverlay${id}`} value={navigation}>
          <QRScannerOverlay {...scan.options} onQrCodeScanned={scan.finish} onGoBackPress={() => scan.finish()} />
        </NavigationContext>
      ) : null,
    [scan, id, navigation],
  );
  return {scanQRCode, QRScannerOverlay: overlay};
}

export type ScanQRCode = ReturnType<typeof useQRScannerOverlay>['scanQRCode'];
