import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector, useStore} from 'react-redux';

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
import type {RootState} from '../../rdx/rootState';
import {serializeVehicleHandle} from '../../rdx/vehicle/vehicleHandles';
import {Colors} from '../../uikit';
import {useOnBecomingTrue} from '../../utils/hooks/useOnBecomingTrue';
import {CheckOutScreenNotifications} from './CheckOutScreenNotifications';

const intlIds = $tk.views.CheckOutScreen;

/** Lets the worker check out vehicles. Each scan unlocks a vehicle and starts its deployment. */
export function CheckOutScreen() {
  const store = useStore<RootState>();
  const {showToast} = useToast();
  const isBusy = useSelector(selectCheckOutIsInProgress);
  const error = useSelector(selectCheckOutError);
  /** Time when each checked-out vehicle locks itself again, keyed by vehicle handle. */
  const unlockedUntil = useRef(new Map<string, number>());
  const [count, setCount] = useState(0);
  const lastSent = useRef<string>(undefined);
  useOnBecomingTrue(useSelector(selectCheckOutIsSucceeded), () => {
    const handle = lastSent.current;
    if (!handle) return;
    const {unlocked_for_sec = 0} = selectCheckOutResponse(store.getState()) ?? {};
    setCount(unlockedUntil.current.set(handle, Date.now() + unlocked_for_sec * 1000).size);
  });

  const checkOut = useSequentialCodeHandler({
    selectIsBusy: selectCheckOutIsInProgress,
    isPending: !!error,
    makeRequest: ({vehicleHandle, byScanner}) => {
      const handle = serializeVehicleHandle(vehicleHandle);
      if ((unlockedUntil.current.get(handle) ?? 0) > Date.now()) {
        showToast({messageIntlId: intlIds.duplicateScanMessage, topOffset: 128});
        return undefined;
      }
      lastSent.current = handle;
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
        targetName={useSelector(selectCheckOutVehicleUuid)}
        onDismiss={() => store.dispatch(deploySessionCheckOutDismissError())}
      />
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
