import {useNavigation} from '@react-navigation/native';
import {type ComponentProps, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';

import {DismissibleErrorDialog} from '../dialogs/DismissibleErrorDialog';
import {LoadingOverlay} from '../modals/LoadingOverlay';
import {Accent} from '../screen/Accent';
import {AppBarTransparent} from '../screen/AppBarTransparent';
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
  const navigation = useNavigation();
  return (
    <View style={styles.screen} testID={testID}>
      <LicensePlateScanner
        isScannerEnabled={!isBusy && !parseError.error && !replaceError.error && !isAwaitingConfirmation}
        onDataReceive={onDataReceive}
      />
      <SafeAreaView edges={['top']} style={styles.bar}>
        <AppBarTransparent
          accent={Accent.LIGHT}
          headingType={ScreenTitleType.LicensePlateReplacement}
          actionButtonIcon="arrow-left"
          onActionButtonPress={() => navigation.goBack()}
        />
      </SafeAreaView>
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
  bar: {position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none'},
  // Above the modal, so that nothing is confirmed twice.
  busy: {...StyleSheet.absoluteFill, zIndex: 101, elevation: 101},
});
