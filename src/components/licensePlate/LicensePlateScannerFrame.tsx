import {type ComponentProps, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {DismissibleErrorDialog} from '../dialogs/DismissibleErrorDialog';
import {LoadingOverlay} from '../modals/LoadingOverlay';
import {FloatingAppBar} from '../screen/FloatingAppBar';
import {ScreenTitleType} from '../screen/ScreenTitle';
import {LicensePlateScanner} from './LicensePlateScanner';

type ErrorProps = Pick<ComponentProps<typeof DismissibleErrorDialog>, 'error' | 'onDismiss'>;

interface LicensePlateScannerFrameProps {
  isBusy: boolean;
  isAwaitingConfirmation: boolean;
  onDataReceive: (text: string) => void;
  parseError: ErrorProps;
  replaceError: ErrorProps;
  /** The modal that asks for the confirmation. */
  children: ReactNode;
  testID?: string;
}

const texts = $tk.views.LicensePlateQrScannerScreen;

/** The screen on which a new licence plate is scanned, in the workshop and on the street. */
export function LicensePlateScannerFrame({
  isBusy,
  isAwaitingConfirmation,
  onDataReceive,
  parseError,
  replaceError,
  children,
  testID,
}: LicensePlateScannerFrameProps) {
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
      <DismissibleErrorDialog {...replaceError} defaultTitleIntlId={texts.errorTitle} />
      <DismissibleErrorDialog {...parseError} defaultTitleIntlId={texts.scannerErrorTitle} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  // Above the modal, so that nothing is confirmed twice.
  busy: {...StyleSheet.absoluteFill, zIndex: 101, elevation: 101},
});
