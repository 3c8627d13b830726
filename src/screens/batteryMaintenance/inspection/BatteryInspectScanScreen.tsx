import type BottomSheet from '@gorhom/bottom-sheet';
import {BottomSheetScrollView} from '@gorhom/bottom-sheet';
import {useRef, useState} from 'react';
import {useIntl} from 'react-intl';
import {StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {useSnackBarContext} from '../../../components/notices/useSnackBarContext';
import {withSnackBarProvider} from '../../../components/notices/withSnackBarProvider';
import {QrScannerBase} from '../../../components/scanner/QrScannerBase';
import {ScannerLoadingOverlay} from '../../../components/scanner/ScannerLoadingOverlay';
import {FloatingAppBar} from '../../../components/screen/FloatingAppBar';
import {useDismissOnBackPress} from '../../../components/screen/useDismissOnBackPress';
import {BottomSheetWithHandle} from '../../../components/sheets/BottomSheetWithHandle';
import {getBackendValueMessageId} from '../../../i18n/getBackendValueMessageId';
import {
  dismissLoadBatteryDetailsErrorAction,
  startBatteryTriageAsyncAction,
} from '../../../rdx/batteryInventory/batteryStates/actions';
import {
  selectBatteryDetails,
  selectBatteryDetailsLoadError,
  selectBatteryDetailsLoading,
} from '../../../rdx/batteryInventory/batteryStates/selectors';
import type {RootState} from '../../../rdx/rootState';
import {Colors} from '../../../uikit';
import {BatteryDetailsCard} from '../details/BatteryDetailsCard';
import {useIsBatterySent} from '../useIsBatterySent';
import {BatteryDetailsBottomActions} from './BatteryDetailsBottomActions';
import {useBatteryActions} from './useBatteryActions';

const intlIds = $tk.views.BatteryInventoryMaintenanceMechanicScanScreen;
const snapPoints = ['88%'];

/** Starts the triage of a scanned battery, shows its details and lets the worker change its state. */
export const BatteryInspectScanScreen = withSnackBarProvider(() => {
  const dispatch = useDispatch();
  const {formatMessage} = useIntl();
  const {showSnackBar} = useSnackBarContext();
  const sheet = useRef<BottomSheet>(null);
  const [code, setCode] = useState<string | null>(null);
  const details = useSelector((state: RootState) => selectBatteryDetails(state, code));
  const isLoading = useSelector((state: RootState) => selectBatteryDetailsLoading(state, code));
  const error = useSelector((state: RootState) => selectBatteryDetailsLoadError(state, code));

  const isBatterySent = useIsBatterySent(details);

  const {actions, isInProgress, dialog, resetRequests} = useBatteryActions({
    battery: details,
    onDone: reachedState => {
      sheet.current?.close();
      const targetState = formatMessage({id: getBackendValueMessageId($tk.global.batteryStates, reachedState)});
      showSnackBar({message: formatMessage({id: intlIds.actionDoneSnackbarMessage}, {targetState})});
    },
  });
  const closeSheet = () => {
    // Don't wait until the sheet has closed. A result that arrives from now on must not appear on the next card.
    resetRequests();
    sheet.current?.close();
  };
  useDismissOnBackPress(!!details && closeSheet);
  const triage = (scannedCode: string) => {
    if (!scannedCode || code !== null) return;
    setCode(scannedCode);
    dispatch(startBatteryTriageAsyncAction.request({scannedCode}));
  };
  return (
    <>
      <QrScannerBase
        scannerTextIntlId={intlIds.scannerMessage}
        isInputAllowed={false}
        bottomMargin={120}
        isScannerEnabled={code === null}
        isCovered={!!details}
        // After a battery was sent, its label may still be in front of the camera. Another triage would take it back.
        isCodeFinished={isBatterySent}
        onVehicleIdentifierDataReceived={({vehicleHandle: {value}}) => triage(String(value ?? ''))}
      />
      <FloatingAppBar headingIntlId={intlIds.title} />
      {details && (
        <BottomSheetWithHandle
          ref={sheet}
          snapPoints={snapPoints}
          hideGrip
          onClosePress={closeSheet}
          onClose={() => setCode(null)}
        >
          <BottomSheetScrollView tabIndex={0} style={styles.scroll} contentContainerStyle={styles.content}>
            <BatteryDetailsCard details={details} />
          </BottomSheetScrollView>
          <BatteryDetailsBottomActions actions={actions} isActionInProgress={isInProgress} />
        </BottomSheetWithHandle>
      )}
      {isLoading && <ScannerLoadingOverlay />}
      {dialog || (
        <DismissibleErrorDialog
          error={error}
          onDismiss={() => {
            dispatch(dismissLoadBatteryDetailsErrorAction());
            setCode(null);
          }}
        />
      )}
    </>
  );
});

const styles = StyleSheet.create({
  scroll: {flex: 1, backgroundColor: Colors.layer.floor0Grouped},
  content: {flexGrow: 1},
});
