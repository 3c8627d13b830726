import {type ComponentProps, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {DismissibleErrorDialog} from '../dialogs/DismissibleErrorDialog';
import {useModalLayer} from '../layers/useModalLayer';
import {LoadingOverlay} from '../modals/LoadingOverlay';
import {ScannerLoadingOverlay} from '../scanner/ScannerLoadingOverlay';
import {FloatingAppBar} from '../screen/FloatingAppBar';
import {ScreenTitleType} from '../screen/ScreenTitle';
import {LicensePlateScanner} from './LicensePlateScanner';

type DismissibleErrorProps = Pick<ComponentProps<typeof DismissibleErrorDialog>, 'error' | 'onDismiss'>;

interface LicensePlateScannerLayoutProps {
  isBusy: boolean;
  isAwaitingConfirmation: boolean;
  onDataReceive: (text: string) => void;
  parseError: DismissibleErrorProps;
  replaceError: DismissibleErrorProps;
  /** The confirmation modal. */
  children: ReactNode;
  testID?: string;
}

const intlIds = $tk.views.LicensePlateQrScannerScreen;

/** Screen for scanning a new license plate, used both in the workshop and on the street. */
export function LicensePlateScannerLayout({
  isBusy,
  isAwaitingConfirmation,
  onDataReceive,
  parseError,
  replaceError,
  children,
  testID,
}: LicensePlateScannerLayoutProps) {
  const isReplacing = isBusy && isAwaitingConfirmation;
  // Ignore the back button, so that the modal is still open if the request fails.
  const replacingLayer = useModalLayer(isReplacing, () => {});
  return (
    <View collapsable={false} style={styles.screen} testID={testID}>
      <LicensePlateScanner
        isScannerEnabled={!isBusy && !parseError.error && !replaceError.error && !isAwaitingConfirmation}
        onDataReceive={onDataReceive}
      />
      <FloatingAppBar headingType={ScreenTitleType.LicensePlateReplacement} />
      {children}
      {isBusy && !isReplacing && <ScannerLoadingOverlay />}
      {isReplacing && (
        <View ref={replacingLayer} style={styles.replacing}>
          <LoadingOverlay />
        </View>
      )}
      <DismissibleErrorDialog {...replaceError} defaultTitleIntlId={intlIds.errorTitle} />
      <DismissibleErrorDialog {...parseError} defaultTitleIntlId={intlIds.scannerErrorTitle} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  // Covers the modal, so that the worker can't confirm twice.
  replacing: {...StyleSheet.absoluteFill, zIndex: 101, elevation: 101},
});
