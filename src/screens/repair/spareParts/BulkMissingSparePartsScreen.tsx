import {useIsFocused, useNavigation} from '@react-navigation/native';
import {type ReactNode, useCallback, useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {BottomModalWithButton} from '../../../components/modals/BottomModalWithButton';
import {QrScannerMultiScanOverlay} from '../../../components/scanner/QrScannerMultiScanOverlay';
import type {MultiScanVehiclesManager} from '../../../components/scanner/useMultiScanVehiclesManager';
import {FloatingAppBar} from '../../../components/screen/FloatingAppBar';
import type {ScreenTitleType} from '../../../components/screen/ScreenTitle';
import {sparePartsActions} from '../../../rdx/service/spareParts/actions';
import {
  isModelWithoutSparePartsError,
  selectIsAddOpenMissingReportsValidationInProgress,
  selectMissingSparePartsError,
  selectOpenMissingSparePartsReportListStatus,
  selectUpdateMissingSparePartsReportListStatus,
} from '../../../rdx/service/spareParts/selectors';
import {useUnmount} from '../../../utils/hooks/useUnmount';

interface BulkMissingSparePartsScreenProps {
  manager: MultiScanVehiclesManager;
  headingType: ScreenTitleType;
  titleId: string;
  scannerMessageId: string;
  successTitleId: string;
  /** Content of the bottom sheet. */
  children: ReactNode;
  /** Rendered on top of the whole screen. */
  overlay?: ReactNode;
  /**
   * True while `overlay` shows its own scanner. Keeps the vehicle scanner off, which would otherwise restart if a late
   * response adds a vehicle and collapses the sheet.
   */
  isCovered?: boolean;
}

/** Lets the worker scan several vehicles and edit their missing spare parts. */
export function BulkMissingSparePartsScreen({
  manager,
  headingType,
  titleId,
  scannerMessageId,
  successTitleId,
  children,
  overlay,
  isCovered,
}: BulkMissingSparePartsScreenProps) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const reports = useSelector(selectOpenMissingSparePartsReportListStatus);
  const update = useSelector(selectUpdateMissingSparePartsReportListStatus);
  const isValidating = useSelector(selectIsAddOpenMissingReportsValidationInProgress);
  // Stop scanning once the list has been sent. A vehicle added later wouldn't be part of the request, but it would look
  // as if it had been updated.
  const isListSent = isValidating || update.isRequesting || update.isSuccessful;
  const {vehicleHandleList, vehicleModel} = manager;

  const loadReports = useCallback(() => {
    if (vehicleHandleList.length === 0) return;
    dispatch(sparePartsActions.loadOpenMissingReportList.request({vehicle_handles: [...vehicleHandleList]}));
  }, [dispatch, vehicleHandleList]);
  useEffect(() => {
    if (isFocused) loadReports();
  }, [isFocused, loadReports]);
  const loadSpareParts = useCallback(() => {
    if (vehicleModel) dispatch(sparePartsActions.getMissingSparePartsList.request({vehicle_model: vehicleModel}));
  }, [dispatch, vehicleModel]);
  useEffect(() => {
    if (isFocused) loadSpareParts();
  }, [isFocused, loadSpareParts]);
  useUnmount(() => dispatch(sparePartsActions.clearState()));

  const sparePartsError = useSelector(selectMissingSparePartsError);
  const goBack = () => navigation.goBack();
  return (
    <View style={styles.screen}>
      {manager.notificationsContainer}
      <QrScannerMultiScanOverlay
        titleId={titleId}
        scannerMessageId={scannerMessageId}
        isFrameVINAllowed={false}
        isInputAllowed={!isListSent}
        isCovered={isCovered}
        vehiclesCount={manager.vehiclesCount}
        alreadyScannedVehicleIdentifier={manager.alreadyScannedVehicleIdentifier}
        isVehicleScanInProgress={manager.isVehicleScanInProgress || isListSent}
        onVehicleIdentifierDataReceived={manager.onVehicleIdentifierDataReceived}
        scannerChildren={<FloatingAppBar headingType={headingType} />}
      >
        {children}
      </QrScannerMultiScanOverlay>
      {overlay}
      <BottomModalWithButton
        isVisible={update.isSuccessful}
        iconName="check-strong"
        titleIntlId={successTitleId}
        buttonPrimaryTitleIntl={$tk.actions.done}
        onButtonPrimaryPress={goBack}
      />
      <DismissibleErrorDialog
        error={reports.error}
        primaryButtonIntl={$tk.actions.tryAgain}
        onPrimaryButtonPress={loadReports}
        buttonIntl={$tk.actions.back}
        onDismiss={goBack}
      />
      <DismissibleErrorDialog
        error={sparePartsError}
        primaryButtonIntl={isModelWithoutSparePartsError(sparePartsError) ? undefined : $tk.actions.tryAgain}
        onPrimaryButtonPress={loadSpareParts}
        buttonIntl={$tk.actions.back}
        onDismiss={goBack}
      />
      <DismissibleErrorDialog
        error={update.error}
        onDismiss={() => dispatch(sparePartsActions.dismissUpdateOpenMissingReportList())}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
});
