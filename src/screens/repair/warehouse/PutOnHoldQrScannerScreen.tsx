import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {QrScannerMultiScanOverlay} from '../../../components/scanner/QrScannerMultiScanOverlay';
import {useMultiScanVehiclesManager} from '../../../components/scanner/useMultiScanVehiclesManager';
import {FloatingAppBar} from '../../../components/screen/FloatingAppBar';
import {Footer} from '../../../components/screen/Footer';
import {ScreenTitleType} from '../../../components/screen/ScreenTitle';
import {VehicleState} from '../../../gen/didodoVazaz/enums/VehicleState';
import {
  addVehicleToChangeAction,
  checkOnHoldAvailableAsyncAction,
  clearPutVehiclesOnHoldAction,
  clearPutVehiclesOnHoldErrorAction,
  clearVehiclesToChangeAction,
  removeVehicleToChangeAction,
  vehiclesMoveToCollectedAsyncAction,
} from '../../../rdx/service/vehicleOnHold/actions';
import {
  selectFailedVehicles,
  selectIsOnHoldAvailabilityCheckInProgress,
  selectIsOnHoldAvailable,
  selectOnHoldAvailabilityCheckError,
  selectScannedVehicles,
  vehicleOnHoldIsRequesting,
  vehicleOnHoldRequestError,
  vehicleOnHoldRequestFinished,
} from '../../../rdx/service/vehicleOnHold/selectors';
import {Button} from '../../../uikit';
import {useMount} from '../../../utils/hooks/useMount';
import {PutOnHoldScannedVehicleList} from './PutOnHoldScannedVehicleList';
import {WarehouseFeatureUnavailableScreen} from './WarehouseFeatureUnavailableScreen';

export const PutOnHoldManageMode = {
  PUT_ON_HOLD: 'PUT_ON_HOLD',
  MOVE_TO_COLLECTED: 'MOVE_TO_COLLECTED',
} as const;
type PutOnHoldManageMode = (typeof PutOnHoldManageMode)[keyof typeof PutOnHoldManageMode];

const {PUT_ON_HOLD, MOVE_TO_COLLECTED} = PutOnHoldManageMode;
const intlIds = $tk.views.PutOnHoldQrScannerScreen;
const ids = $tid.screens.OnHolQrScannerScreen;

const onHoldModeSettings = {
  [PUT_ON_HOLD]: {
    titleId: intlIds.putOnHoldTitle,
    allowedStates: [VehicleState.COLLECTED, VehicleState.WAITING_FOR_DEPLOYMENT],
    stateErrorMessageId: intlIds.scannerMessageError.onHold,
    testID: ids.putOnHoldSwitchButton,
  },
  [MOVE_TO_COLLECTED]: {
    titleId: intlIds.moveToCollectedTitle,
    allowedStates: [VehicleState.ON_HOLD],
    stateErrorMessageId: intlIds.scannerMessageError.toCollected,
    testID: ids.moveToCollectedSwitchButton,
  },
};
const onHoldModeOrder = [PUT_ON_HOLD, MOVE_TO_COLLECTED];

/** Lets the worker put several vehicles on hold or move them back to the collected state. */
export function PutOnHoldQrScannerScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const {formatMessage} = useIntl();
  const [mode, setMode] = useState<PutOnHoldManageMode>(PUT_ON_HOLD);
  const {titleId, allowedStates, stateErrorMessageId} = onHoldModeSettings[mode];
  const isAvailable = useSelector(selectIsOnHoldAvailable);
  const isChecking = useSelector(selectIsOnHoldAvailabilityCheckInProgress);
  const checkError = useSelector(selectOnHoldAvailabilityCheckError);
  const vehicles = useSelector(selectScannedVehicles);
  const failedIds = useSelector(selectFailedVehicles);
  const isRequesting = useSelector(vehicleOnHoldIsRequesting);
  const isFinished = useSelector(vehicleOnHoldRequestFinished);
  const error = useSelector(vehicleOnHoldRequestError);
  const manager = useMultiScanVehiclesManager({
    sameModelOnly: false,
    allowedStates,
    stateErrorMessageId,
    onAddVehicle: ({uuid, state}) => {
      if (uuid) dispatch(addVehicleToChangeAction({uuid, state}));
    },
  });

  const check = () => void dispatch(checkOnHoldAvailableAsyncAction.request());
  useMount(() => {
    check();
    return () => {
      dispatch(clearPutVehiclesOnHoldAction());
      dispatch(clearVehiclesToChangeAction());
    };
  });
  const moveToCollected = () => {
    if (!vehicles.length || isRequesting) return;
    dispatch(vehiclesMoveToCollectedAsyncAction.request({vehicle_uuids: vehicles.map(({uuid}) => uuid)}));
  };
  const remove = (uuid: string) => {
    manager.onRemoveScannedVehicle(uuid);
    dispatch(removeVehicleToChangeAction({uuid}));
  };

  if (isAvailable === false) {
    return (
      <WarehouseFeatureUnavailableScreen
        headingIntlId={$tk.screenTitles.manageOnHold}
        messageIntlId={intlIds.onHoldNotAvailable}
        error={checkError}
        isChecking={isChecking}
        onTryAgainPress={check}
        testID={ids.tryAgainButton}
      />
    );
  }

  const renderButton = () => {
    if (isFinished) {
      return (
        <Button
          key="done"
          intlId={$tk.actions.done}
          onPress={() => navigation.navigate('RepairStartScreen', undefined, {pop: true})}
          testID={ids.doneButton}
        />
      );
    }
    if (mode === PUT_ON_HOLD) {
      return (
        <Button
          key="next"
          intlId={$tk.actions.next}
          disabled={!vehicles.length || manager.isVehicleScanInProgress}
          onPress={() => navigation.navigate('PutOnHoldSpecifyReasonScreen')}
          testID={ids.nextButton}
        />
      );
    }
    return (
      <Button
        key="submit"
        intlId={$tk.actions.submit}
        // Wait while a vehicle is being looked up. If it were added after the request was sent, it would look as if it
        // had been moved.
        disabled={manager.isVehicleScanInProgress}
        pending={isRequesting}
        onPress={moveToCollected}
        testID={ids.submitButton}
      />
    );
  };
  return (
    <View style={styles.screen} testID={ids.view}>
      {manager.notificationsContainer}
      <DismissibleErrorDialog error={error} onDismiss={() => dispatch(clearPutVehiclesOnHoldErrorAction())} />
      <QrScannerMultiScanOverlay
        isInputAllowed={false}
        isFrameVINAllowed={false}
        alreadyScannedVehicleIdentifier={manager.alreadyScannedVehicleIdentifier}
        onVehicleIdentifierDataReceived={manager.onVehicleIdentifierDataReceived}
        vehiclesCount={manager.vehiclesCount}
        // Stop scanning once the request has been sent, because vehicles scanned later wouldn't be moved.
        isVehicleScanInProgress={manager.isVehicleScanInProgress || isRequesting || isFinished}
        scannerMessageId={intlIds.scannerMessage}
        titleId={titleId}
        switchSelector={{
          options: onHoldModeOrder.map(value => ({
            value,
            label: formatMessage({id: onHoldModeSettings[value].titleId}),
            testID: onHoldModeSettings[value].testID,
          })),
          initial: onHoldModeOrder.indexOf(mode),
          onPress: setMode,
          disabled: manager.vehiclesCount > 0,
        }}
        scannerChildren={<FloatingAppBar headingType={ScreenTitleType.ManageOnHold} />}
      >
        <PutOnHoldScannedVehicleList
          scannedVehicles={vehicles}
          highlightState={isFinished}
          failedIds={failedIds}
          removeEnabled={!isRequesting && !isFinished}
          onRemove={remove}
        />
        <Footer>{renderButton()}</Footer>
      </QrScannerMultiScanOverlay>
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
