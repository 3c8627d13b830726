import {useEffect, useState} from 'react';
import {useSelector} from 'react-redux';

import {ErrorDialog} from '../components/dialogs/ErrorDialog';
import {openAppSettings} from '../platform/openAppSettings';
import {openBluetoothSettings} from '../platform/openBluetoothSettings';
import {PermissionStatus} from '../platform/permissions.types';
import {selectBluetoothPermissionStatus, selectLocationPermissionStatus} from '../rdx/appPermissions/selectors';
import {isCurrentAppStateActive} from '../rdx/appState/selectors';
import {selectBluetoothState} from '../rdx/bluetooth/selectors';
import {selectIsVehicleBeaconSearchEnabled} from '../rdx/charger/selectors';
import {selectIsConnectedToNetwork} from '../rdx/netInfo/selectors';
import {selectPositionSensorError} from '../rdx/position/selectors';
import {IS_E2E_ENV} from './config/stage';

/**
 * Only ask the worker to turn Bluetooth on in this state. Other states may be temporary, for example while Bluetooth is
 * already turning on.
 */
const POWERED_OFF_BLUETOOTH_STATE = 'PoweredOff';

const isPermissionGranted = (status: string) => status === PermissionStatus.GRANTED;
const isPermissionDenied = (status: string) => status !== PermissionStatus.UNAVAILABLE && !isPermissionGranted(status);

interface OneTimeDialogControls {
  isVisible: boolean;
  close(): void;
}

/**
 * Shows a prompt at most once per app start. The prompt opens the first time it's needed while the app is active. It
 * closes when the worker dismisses it or when it's no longer needed, and then stays closed. Otherwise, the location
 * prompt could reappear each time the phone loses its position.
 */
function useOneTimeDialog(isNeeded: boolean, isAppActive: boolean): OneTimeDialogControls {
  const [phase, setPhase] = useState<'waiting' | 'open' | 'closed'>('waiting');
  if (phase === 'waiting' && isNeeded && isAppActive) setPhase('open');
  if (phase === 'open' && !isNeeded) setPhase('closed');
  return {isVisible: phase === 'open', close: () => setPhase('closed')};
}

/** Warns the worker if location, Bluetooth or the network is unavailable. */
export const AppPermissionRequests = () => (IS_E2E_ENV ? null : <ConnectivityAndPermissionDialogs />);

function ConnectivityAndPermissionDialogs() {
  const isActive = useSelector(isCurrentAppStateActive);
  const locationStatus = useSelector(selectLocationPermissionStatus);
  const hasPositionError = Boolean(useSelector(selectPositionSensorError));
  const bluetoothStatus = useSelector(selectBluetoothPermissionStatus);
  const bluetoothState = useSelector(selectBluetoothState);
  const isBluetoothNeeded = useSelector(selectIsVehicleBeaconSearchEnabled);
  const isConnected = useSelector(selectIsConnectedToNetwork);

  const location = useOneTimeDialog(isPermissionDenied(locationStatus) || hasPositionError, isActive);
  const bluetoothOff = useOneTimeDialog(
    isBluetoothNeeded && isPermissionGranted(bluetoothStatus) && bluetoothState === POWERED_OFF_BLUETOOTH_STATE,
    isActive,
  );
  const bluetoothPermission = useOneTimeDialog(isBluetoothNeeded && isPermissionDenied(bluetoothStatus), isActive);

  // Unlike the other prompts, this one reappears each time the connection is lost, because the worker can't continue
  // without a network.
  const [isNetworkPromptVisible, setIsNetworkPromptVisible] = useState(false);
  useEffect(() => {
    if (isConnected) setIsNetworkPromptVisible(false);
    else if (isActive && isConnected === false) setIsNetworkPromptVisible(true);
  }, [isActive, isConnected]);

  const {locationDisabled, noBluetooth, noBluetoothPermissions, noNetwork} = $tk.overlayMessages;
  const {skip, openSettings, turnOn} = $tk.actions;
  const getPromptProps = (prompt: OneTimeDialogControls, open: () => void) => ({
    isVisible: prompt.isVisible,
    buttonIntl: skip,
    onDialogButtonPress: prompt.close,
    onPrimaryButtonPress: () => {
      open();
      prompt.close();
    },
  });
  return (
    <>
      <ErrorDialog
        {...getPromptProps(location, openAppSettings)}
        errorTitleIntl={locationDisabled.title}
        errorMessageIntl={locationDisabled.description}
        primaryButtonIntl={openSettings}
      />
      <ErrorDialog
        {...getPromptProps(bluetoothOff, openBluetoothSettings)}
        errorTitleIntl={noBluetooth.title}
        errorMessageIntl={noBluetooth.message}
        primaryButtonIntl={turnOn}
      />
      <ErrorDialog
        {...getPromptProps(bluetoothPermission, openAppSettings)}
        errorTitleIntl={noBluetoothPermissions.title}
        errorMessageIntl={noBluetoothPermissions.message}
        primaryButtonIntl={openSettings}
      />
      <ErrorDialog
        isVisible={isNetworkPromptVisible}
        errorTitleIntl={noNetwork.title}
        errorMessageIntl={noNetwork.message}
        buttonIntl={skip}
        onDialogButtonPress={() => setIsNetworkPromptVisible(false)}
        primaryButtonIntl={openSettings}
        onPrimaryButtonPress={openAppSettings}
      />
    </>
  );
}
