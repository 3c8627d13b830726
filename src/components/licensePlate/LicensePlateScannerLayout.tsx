import {type ComponentProps, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {DismissibleErrorDialog} from '../dialogs/DismissibleErrorDialog';
import {LoadingOverlay} from '../modals/LoadingOverlay';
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
  return (
    <View collapsable={false} style={styles.screen} testID={testID}>
      <LicensePlateScanner
        isScannerEnabled={!isBusy && !parseError.error && !replaceError.error && !isAwaitingConfirmation}
        onDataReceive={onDataReceive}
      />
      <FloatingAppBar headingType={ScreenTitleType.LicensePlateReplacement} />
      {children}
      {isBusy && (
        <View style={styles.busy}>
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
  busy: {...StyleSheet.absoluteFill, zIndex: 101, elevation: 101},
});
