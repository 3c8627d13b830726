import {type RouteProp, useRoute} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {ErrorDialog} from '../../components/dialogs/ErrorDialog';
import {useFormattedError} from '../../components/dialogs/useFormattedError';
import {QrScannerBase} from '../../components/scanner/QrScannerBase';
import {ScannerLoadingOverlay} from '../../components/scanner/ScannerLoadingOverlay';
import {FloatingAppBar} from '../../components/screen/FloatingAppBar';
import {ScreenTitleType} from '../../components/screen/ScreenTitle';
import {collectVehicleDismissErrorAction} from '../../rdx/collection/collectVehicle/actions';
import {selectCollectionError} from '../../rdx/collection/collectVehicle/selectors';
import {resetScannerOperationStateAction} from '../../rdx/collection/scanner/actions';
import {doCollectionScannerVehicleOperationAction} from '../../rdx/collection/scanner/doCollectionScannerVehicleOperationAction';
import {
  getCollectionScannerError,
  getIsCollectionScannerOperationInProgress,
} from '../../rdx/collection/scanner/selectors';
import type {AppThunkDispatch} from '../../rdx/helpers/appThunk';
import {useMount} from '../../utils/hooks/useMount';

const intlIds = $tk.views.CollectionQrScannerScreen;

function CollectionScannerErrorDialog() {
  const dispatch = useDispatch();
  const {formatError} = useFormattedError();
  const exception = useSelector(getCollectionScannerError)?.exception;
  return (
    <ErrorDialog
      isVisible={!!exception}
      errorTitleIntl={intlIds.genericErrorDialogTitle}
      errorMessageIntl={formatError(exception)}
      buttonIntl={$tk.actions.dismiss}
      onDialogButtonPress={() => dispatch(resetScannerOperationStateAction())}
    />
  );
}

/** Lets the worker scan a vehicle to select or collect it. */
export function CollectionQRScannerScreen() {
  const dispatch = useDispatch<AppThunkDispatch>();
  const {params} = useRoute<RouteProp<AppParamList, 'CollectionQrScannerScreen'>>();
  const shouldCollect = params?.shouldCollect ?? false;
  const isBusy = useSelector(getIsCollectionScannerOperationInProgress);
  const scannerError = useSelector(getCollectionScannerError);
  const collectionError = useSelector(selectCollectionError);
  // Reset an old error on mount. Resetting it on unmount isn't enough: a scan may fail after the worker has left this
  // screen, and a Bluetooth scan can fail even if this screen was never open.
  useMount(() => {
    if (scannerError) dispatch(resetScannerOperationStateAction());
  });
  return (
    <View style={styles.screen}>
      <QrScannerBase
        scannerTextIntlId={intlIds.scanQrCode}
        isScannerEnabled={!isBusy && !scannerError && !collectionError}
        onVehicleIdentifierDataReceived={data =>
          dispatch(doCollectionScannerVehicleOperationAction({...data, shouldCollect}))
        }
      />
      <FloatingAppBar headingType={ScreenTitleType.Collection} />
      {isBusy && <ScannerLoadingOverlay />}
      <DismissibleErrorDialog error={collectionError} onDismiss={() => dispatch(collectVehicleDismissErrorAction())} />
      <CollectionScannerErrorDialog />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
});
