import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {appConfig} from '../../../app/config/appConfig';
import {LoadingOverlay} from '../../../components/modals/LoadingOverlay';
import {useKeyboardHeight} from '../../../components/scanner/useKeyboardHeight';
import {Footer} from '../../../components/screen/Footer';
import {ScreenTitleType} from '../../../components/screen/ScreenTitle';
import {sparePartsActions} from '../../../rdx/service/spareParts/actions';
import {
  selectAddOpenMissingReportsValidationError,
  selectHasMissingSpareParts,
  selectIsAddOpenMissingReportsValidationInProgress,
  selectMissingSparePartsWithMissingCount,
  selectOpenMissingSparePartsReportListStatus,
  selectSparePartsReportListForBulkAddition,
  selectUpdateMissingSparePartsReportListStatus,
} from '../../../rdx/service/spareParts/selectors';
import {Button, Colors, Text} from '../../../uikit';
import {BulkMissingSparePartsScreen} from './BulkMissingSparePartsScreen';
import {MissingSparePartsValidationDialog} from './MissingSparePartsValidationDialog';
import {SearchableSparePartList} from './SearchableSparePartList';
import {useQRScannerOverlay} from './useQRScannerOverlay';
import {useSparePartsMultiScanVehiclesManager} from './useSparePartsMultiScanVehiclesManager';

const intlIds = $tk.views.AddSparePartsScreen;

/** Lets the worker report missing spare parts for all scanned vehicles at once. */
export function AddSparePartsScreen() {
  const dispatch = useDispatch();
  const manager = useSparePartsMultiScanVehiclesManager();
  const {scanQRCode, QRScannerOverlay} = useQRScannerOverlay();
  const {keyboardHeight} = useKeyboardHeight();
  const spareParts = useSelector(selectMissingSparePartsWithMissingCount);
  const isAnyPicked = useSelector(selectHasMissingSpareParts);
  const reports = useSelector(selectSparePartsReportListForBulkAddition);
  // Wait for the existing reports. The update replaces them, so it has to include their parts.
  const areReportsLoaded = useSelector(selectOpenMissingSparePartsReportListStatus).isSuccessful;
  const isUpdating = useSelector(selectUpdateMissingSparePartsReportListStatus).isRequesting;
  const isValidating = useSelector(selectIsAddOpenMissingReportsValidationInProgress);
  const validationError = useSelector(selectAddOpenMissingReportsValidationError);
  useFocusEffect(
    useCallback(() => () => void dispatch(sparePartsActions.dismissOpenListSparePartsState()), [dispatch]),
  );
  return (
    <BulkMissingSparePartsScreen
      manager={manager}
      headingType={ScreenTitleType.AddSpareParts}
      titleId={intlIds.title}
      scannerMessageId={intlIds.scannerMessage}
      successTitleId={intlIds.logSparePartsSuccess}
      isCovered={!!QRScannerOverlay}
      overlay={
        <>
          {QRScannerOverlay}
          <MissingSparePartsValidationDialog
            validationError={validationError}
            onContinue={() => {
              dispatch(sparePartsActions.addOpenMissingReportsStart());
              dispatch(sparePartsActions.dismissAddOpenMissingReportsValidation());
            }}
            onBack={() => dispatch(sparePartsActions.dismissAddOpenMissingReportsValidation())}
          />
        </>
      }
    >
      <View style={[styles.content, {paddingBottom: keyboardHeight}]}>
        <View style={styles.content}>
          <SearchableSparePartList
            scanQRCode={scanQRCode}
            spareParts={spareParts}
            ignoreAvailableQuantity
            defaultMaxCount={appConfig.defaultSparePartsMaxCount}
            onIncrement={id => dispatch(sparePartsActions.increaseMissingCount({id}))}
            onDecrement={id => dispatch(sparePartsActions.decreaseMissingCount({id}))}
          />
          {(isValidating || isUpdating) && <LoadingOverlay />}
        </View>
        <Footer>
          <Button
            intlId={intlIds.logSpareParts}
            // Wait while a vehicle is being looked up. Otherwise, the request wouldn't include it.
            disabled={
              !isAnyPicked || !areReportsLoaded || isUpdating || isValidating || manager.isVehicleScanInProgress
            }
            onPress={() => dispatch(sparePartsActions.addOpenMissingReportsValidation.request({reports}))}
          />
          <Text
            type="BodySRegular"
            color={Colors.content.secondary}
            intlId={intlIds.logSparePartsNotice}
            intlValues={{count: manager.vehiclesCount}}
            style={styles.notice}
          />
        </Footer>
      </View>
    </BulkMissingSparePartsScreen>
  );
}

const styles = StyleSheet.create({
  content: {flex: 1},
  notice: {marginVertical: 8, textAlign: 'center'},
});
