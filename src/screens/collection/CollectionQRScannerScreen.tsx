import {type RouteProp, useFocusEffect, useRoute} from '@react-navigation/native';
import {useCallback} from 'react';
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
import {getCollectionScannerError, selectIsCodeLookupInProgress} from '../../rdx/collection/scanner/selectors';
import type {AppThunkDispatch} from '../../rdx/helpers/appThunk';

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
  const isBusy = useSelector(selectIsCodeLookupInProgress);
  const scannerError = useSelector(getCollectionScannerError);
  const collectionError = useSelector(selectCollectionError);
  useFocusEffect(
    useCallback(() => {
      const reset = () => void dispatch(resetScannerOperationStateAction());
      // Dismiss the error of a Bluetooth lookup. It can fail even if this screen was never open.
      reset();
      return reset;
    }, [dispatch]),
  );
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
