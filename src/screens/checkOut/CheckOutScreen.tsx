import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {useToast} from '../../components/notices/useToast';
import {QrScannerBase} from '../../components/scanner/QrScannerBase';
import {useSequentialCodeHandler} from '../../components/scanner/useSequentialCodeHandler';
import {FloatingAppBar} from '../../components/screen/FloatingAppBar';
import {Label} from '../../components/screen/Label';
import {ScreenTitleType} from '../../components/screen/ScreenTitle';
import {
  deploySessionCheckOutAsync,
  deploySessionCheckOutDismissError,
  deploySessionCheckOutReset,
} from '../../rdx/deploy/deploySession/actions';
import {
  selectCheckOutError,
  selectCheckOutIsInProgress,
  selectCheckOutIsSucceeded,
  selectCheckOutResponse,
  selectCheckOutVehicleUuid,
} from '../../rdx/deploy/deploySession/selectors';
import {parseScooterId} from '../../rdx/vehicle/parseScooterId';
import {Colors} from '../../uikit';
import {useOnBecomingTrue} from '../../utils/hooks/useOnBecomingTrue';
import {CheckOutScreenNotifications} from './CheckOutScreenNotifications';

const intlIds = $tk.views.CheckOutScreen;

/** Lets the worker check out vehicles. Each scan unlocks a vehicle and starts its deployment. */
export function CheckOutScreen() {
  const dispatch = useDispatch();
  const {showToast} = useToast();
  const isBusy = useSelector(selectCheckOutIsInProgress);
  const isCheckedOut = useSelector(selectCheckOutIsSucceeded);
  const error = useSelector(selectCheckOutError);
  const response = useSelector(selectCheckOutResponse);
  const vehicleUuid = useSelector(selectCheckOutVehicleUuid);
  /** Time when each checked-out vehicle locks itself again, keyed by vehicle code. */
  const unlockedUntil = useRef(new Map<string, number>());
  const [count, setCount] = useState(0);
  useOnBecomingTrue(isCheckedOut, () => {
    if (!vehicleUuid) return;
    const unlockedForMs = (response?.unlocked_for_sec ?? 0) * 1000;
    unlockedUntil.current.set(parseScooterId(vehicleUuid), Date.now() + unlockedForMs);
    setCount(unlockedUntil.current.size);
  });

  const checkOut = useSequentialCodeHandler({
    selectIsBusy: selectCheckOutIsInProgress,
    isPending: !!error,
    makeRequest: ({vehicleHandle, byScanner}) => {
      const code = parseScooterId(String(vehicleHandle.value));
      if ((unlockedUntil.current.get(code) ?? 0) > Date.now()) {
        showToast({messageIntlId: intlIds.duplicateScanMessage, topOffset: 128});
        return undefined;
      }
      return deploySessionCheckOutAsync.request({vehicle_uuid: String(vehicleHandle.value), is_scanned: byScanner});
    },
    resetAction: deploySessionCheckOutReset,
  });
  return (
    <View style={styles.screen} testID={$tid.screens.CheckOutScreen.view}>
      <QrScannerBase
        scannerTextIntlId={intlIds.scannerMessage}
        isFrameVINAllowed={false}
        isScannerEnabled={!isBusy && !error}
        onVehicleIdentifierDataReceived={checkOut}
      />
      <FloatingAppBar
        leftButton="menu"
        headingType={ScreenTitleType.CheckOut}
        afterTitle={<Label value={count} backgroundColor={Colors.bg.promoPrimary} />}
      />
      <CheckOutScreenNotifications />
      <DismissibleErrorDialog
        error={error}
        targetName={vehicleUuid}
        onDismiss={() => dispatch(deploySessionCheckOutDismissError())}
      />
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
