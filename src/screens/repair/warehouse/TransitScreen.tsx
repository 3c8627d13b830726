import {useState} from 'react';
import {useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {QrScannerMultiScanOverlay} from '../../../components/scanner/QrScannerMultiScanOverlay';
import {FloatingAppBar} from '../../../components/screen/FloatingAppBar';
import {Footer} from '../../../components/screen/Footer';
import {ScreenTitleType} from '../../../components/screen/ScreenTitle';
import {TransitMode} from '../../../gen/didodoVazaz/enums/TransitMode';
import {
  checkTransitFlowAvailableAsyncAction,
  dismissTransitAttemptErrorAction,
  markVehicleForTransitAction,
  moveVehiclesFromInTransitAsyncAction,
  moveVehiclesToInTransitAsyncAction,
  resetTransitStateAction,
  unmarkVehicleForTransitAction,
  type VehicleForTransit,
} from '../../../rdx/service/transit/actions';
import {
  selectIsTransitAttemptRequestStarted,
  selectIsTransitAttemptRequestSucceeded,
  selectIsTransitFlowAvailabilityCheckInProgress,
  selectIsTransitFlowAvailable,
  selectTransitAttemptRequestError,
  selectTransitAttemptResults,
  selectTransitFlowAvailabilityCheckError,
  selectTransitScannedVehicles,
} from '../../../rdx/service/transit/selectors';
import {Button} from '../../../uikit';
import {useMount} from '../../../utils/hooks/useMount';
import {TransitScannedVehicleList} from './TransitScannedVehicleList';
import {useTransitScanVehicleManager} from './useTransitScanVehicleManager';
import {WarehouseFeatureUnavailableScreen} from './WarehouseFeatureUnavailableScreen';

const {TO_IN_TRANSIT, FROM_IN_TRANSIT} = TransitMode;
const intlIds = $tk.views.TransitScreen;
const ids = $tid.screens.InTransitQrScannerScreen;

const transitModeOptions = [
  {value: TO_IN_TRANSIT, testID: ids.toTransitSwitchButton},
  {value: FROM_IN_TRANSIT, testID: ids.moveToCollectedSwitchButton},
];

export const getBottomSheetTitleId = (transitMode: TransitMode) =>
  transitMode === TO_IN_TRANSIT ? intlIds.moveInTransitTitle : intlIds.moveToCollectedTitle;

/** Lets the worker move several vehicles into transit or back to the collected state. */
export function TransitScreen() {
  const dispatch = useDispatch();
  const {formatMessage} = useIntl();
  const [mode, setMode] = useState<TransitMode>(TO_IN_TRANSIT);
  const isAvailable = useSelector(selectIsTransitFlowAvailable);
  const isChecking = useSelector(selectIsTransitFlowAvailabilityCheckInProgress);
  const checkError = useSelector(selectTransitFlowAvailabilityCheckError);
  const vehicles = useSelector(selectTransitScannedVehicles);
  const results = useSelector(selectTransitAttemptResults);
  const isSubmitting = useSelector(selectIsTransitAttemptRequestStarted);
  const isSubmitted = useSelector(selectIsTransitAttemptRequestSucceeded);
  const error = useSelector(selectTransitAttemptRequestError);
  const manager = useTransitScanVehicleManager({
    transitMode: mode,
    onAddVehicle: ({vehicle_uuid: uuid, vehicle_model: model, vehicle_state: state}) =>
      dispatch(markVehicleForTransitAction({uuid, model, state})),
  });
  const isScanning = manager.isVehicleScanInProgress;

  const check = () => void dispatch(checkTransitFlowAvailableAsyncAction.request());
  useMount(() => {
    check();
    return () => void dispatch(resetTransitStateAction());
  });
  const submit = () => {
    if (isSubmitting) return;
    // Move the vehicles that haven't been submitted yet, and those whose last attempt failed.
    const vehicle_uuids = vehicles.map(({uuid}) => uuid).filter(uuid => !results[uuid] || results[uuid].error);
    const move = mode === TO_IN_TRANSIT ? moveVehiclesToInTransitAsyncAction : moveVehiclesFromInTransitAsyncAction;
    if (vehicle_uuids.length) dispatch(move.request({vehicle_uuids}));
  };
  const finish = () => {
    dispatch(resetTransitStateAction());
    manager.onClearScannedVehicleList();
  };
  const remove = (vehicle: VehicleForTransit) => {
    manager.onRemoveScannedVehicle(vehicle.uuid);
    dispatch(unmarkVehicleForTransitAction(vehicle));
  };

  if (isAvailable === false) {
    return (
      <WarehouseFeatureUnavailableScreen
        headingIntlId={$tk.screenTitles.manageTransit}
        messageIntlId={intlIds.transitFlowNotAvailable}
        error={checkError}
        isChecking={isChecking}
        onTryAgainPress={check}
        testID={ids.tryAgainButton}
      />
    );
  }

  // When vehicles leave transit, the server decides which state they move to. Show the state from its response.
  const shownVehicles =
    mode === FROM_IN_TRANSIT
      ? vehicles.map(vehicle => {
          const result = results[vehicle.uuid];
          return result && !result.error ? {...vehicle, state: result.moved_to_state} : vehicle;
        })
      : vehicles;
  const renderButton = () => {
    if (!isSubmitted) {
      return (
        <Button
          key="submit"
          intlId={$tk.actions.submit}
          pending={isSubmitting}
          onPress={submit}
          testID={ids.submitButton}
        />
      );
    }
    if (vehicles.some(({uuid}) => !results[uuid])) {
      return <Button key="additional" intlId={intlIds.submitAdditional} onPress={submit} />;
    }
    if (vehicles.some(({uuid}) => results[uuid]?.error)) {
      return <Button key="failed" intlId={intlIds.submitFailed} onPress={submit} />;
    }
    return (
      // Wait while a vehicle is being looked up, because `finish` would discard it.
      <Button key="done" intlId={$tk.actions.done} disabled={isScanning} onPress={finish} testID={ids.doneButton} />
    );
  };
  return (
    <View style={styles.screen} testID={ids.view}>
      {manager.notificationsContainer}
      <DismissibleErrorDialog error={error} onDismiss={() => dispatch(dismissTransitAttemptErrorAction())} />
      <QrScannerMultiScanOverlay
        isInputAllowed={false}
        alreadyScannedVehicleIdentifier={manager.alreadyScannedVehicleIdentifier}
        onVehicleIdentifierDataReceived={manager.onVehicleIdentifierDataReceived}
        vehiclesCount={manager.vehicleCount}
        isVehicleScanInProgress={isScanning}
        scannerMessageId={intlIds.scannerMessage}
        titleId={getBottomSheetTitleId(mode)}
        switchSelector={{
          options: transitModeOptions.map(({value, testID}) => ({
            value,
            label: formatMessage({id: getBottomSheetTitleId(value)}),
            testID,
          })),
          initial: transitModeOptions.findIndex(({value}) => value === mode),
          onPress: setMode,
          // Don't allow switching while a vehicle is being looked up, because it was scanned for the current direction.
          disabled: isScanning || manager.vehicleCount > 0,
        }}
        scannerChildren={<FloatingAppBar headingType={ScreenTitleType.ManageTransit} />}
      >
        <TransitScannedVehicleList
          scannedVehicles={shownVehicles}
          transitResults={results}
          removeEnabled={!isSubmitting}
          onRemove={remove}
        />
        <Footer>{renderButton()}</Footer>
      </QrScannerMultiScanOverlay>
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
