import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {QrScannerBase} from '../../components/scanner/QrScannerBase';
import {useSequentialCodeHandler} from '../../components/scanner/useSequentialCodeHandler';
import {FloatingAppBar} from '../../components/screen/FloatingAppBar';
import {Label} from '../../components/screen/Label';
import {ScreenTitleType} from '../../components/screen/ScreenTitle';
import {
  checkInDismissScanErrorAction,
  checkInScanActionAsync,
  checkInScanResetStateAction,
} from '../../rdx/checkIn/actions';
import {
  selectCheckInLastScannedIdentifier,
  selectCheckInScanError,
  selectCheckInScanInProgress,
  selectCheckInScanIsSucceeded,
} from '../../rdx/checkIn/selectors';
import {useOnBecomingTrue} from '../../utils/hooks/useOnBecomingTrue';
import {CheckInScreenNotifications} from './CheckInScreenNotifications';

/** Lets the worker check in vehicles. Each scan completes the vehicle's collection task. */
export function CheckInScreen() {
  const dispatch = useDispatch();
  const isBusy = useSelector(selectCheckInScanInProgress);
  const isCheckedIn = useSelector(selectCheckInScanIsSucceeded);
  const error = useSelector(selectCheckInScanError);
  const lastIdentifier = useSelector(selectCheckInLastScannedIdentifier);
  const [count, setCount] = useState(0);
  useOnBecomingTrue(isCheckedIn, () => setCount(before => before + 1));

  const checkIn = useSequentialCodeHandler({
    selectIsBusy: selectCheckInScanInProgress,
    isPending: !!error,
    makeRequest: ({vehicleHandle, byScanner}) =>
      checkInScanActionAsync.request({vehicle_handle: vehicleHandle, is_scanned: byScanner}),
    resetAction: checkInScanResetStateAction,
  });
  return (
    <View style={styles.screen} testID={$tid.screens.CheckInScreen.view}>
      <QrScannerBase isScannerEnabled={!isBusy && !error} onVehicleIdentifierDataReceived={checkIn} />
      <FloatingAppBar leftButton="menu" headingType={ScreenTitleType.CheckIn} afterTitle={<Label value={count} />} />
      <CheckInScreenNotifications />
      <DismissibleErrorDialog
        error={error}
        targetName={lastIdentifier}
        defaultTitleIntlId={$tk.views.CheckInScreen.errorTitle}
        onDismiss={() => dispatch(checkInDismissScanErrorAction())}
      />
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
