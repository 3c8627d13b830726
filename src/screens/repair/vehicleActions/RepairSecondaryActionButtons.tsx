import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {ActionButtonsGrid} from '../../../components/vehicle/ActionButtonsGrid';
import {ButtonIconBatterySwap} from '../../../components/vehicle/ButtonIconBatterySwap';
import {ButtonIconLock} from '../../../components/vehicle/ButtonIconLock';
import {VehicleState} from '../../../gen/didodoVazaz/enums/VehicleState';
import {openBatteryCompartmentAction} from '../../../rdx/collection/swapBattery/actions';
import type {AppThunkDispatch} from '../../../rdx/helpers/appThunk';
import type {RootState} from '../../../rdx/rootState';
import {selectCanReplaceLicensePlate} from '../../../rdx/service/licensePlate/selectors';
import {ReplaceQRPlateScannerMode} from '../../../rdx/service/replaceQrPlate/ReplaceQRPlateScannerMode';
import {selectCanReplaceQR} from '../../../rdx/service/replaceQrPlate/selectors';
import {openScooterServiceMenuAction} from '../../../rdx/service/serviceMenu/actions';
import {selectIsVehicleBeingServiced} from '../../../rdx/service/vehicleAndReports/selectors';
import {selectIsVehicleUnlockedByUuid} from '../../../rdx/vehicle/details/selectors';
import {selectIsVehicleHelmetUnlockStarted} from '../../../rdx/vehicle/equipment/selectors';
import {changeVehicleLockStateAction} from '../../../rdx/vehicle/lock/actions';
import {selectLockIsStarted, selectUnlockIsStarted} from '../../../rdx/vehicle/lock/selectors';
import {startRingVehicleAction, stopRingVehicleAction} from '../../../rdx/vehicle/ring/actions';
import {selectIsVehicleRinging} from '../../../rdx/vehicle/ring/selectors';
import {
  ButtonIconHistory,
  ButtonIconMore,
  ButtonIconReplaceLicensePlate,
  ButtonIconReplaceQR,
  ButtonIconRing,
  ButtonIconVehicleIsFine,
} from './repairIconButtons';
import {useRepairCardVehicle} from './useRepairCardVehicle';

interface RepairSecondaryActionButtonsProps {
  /** Called with true when locking or unlocking starts, and with false when it has finished. */
  setLoading: (isLoading: boolean) => void;
  onVehicleIsFinePress: () => void;
}

const {COLLECTED, WAITING_FOR_DEPLOYMENT, WAITING_FOR_SERVICE, DISASSEMBLED} = VehicleState;
const statesWithEnabledVehicleIsFineButton: VehicleState[] = [COLLECTED, WAITING_FOR_DEPLOYMENT, WAITING_FOR_SERVICE];

const selectIsVehicleOrHelmetLockChanging = (state: RootState) =>
  selectLockIsStarted(state) || selectUnlockIsStarted(state) || selectIsVehicleHelmetUnlockStarted(state);

/** Buttons for actions on the vehicle itself, such as locking it or replacing its license plate. */
export function RepairSecondaryActionButtons({setLoading, onVehicleIsFinePress}: RepairSecondaryActionButtonsProps) {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppThunkDispatch>();
  const {vehicle, details, hasHelmet, hasCableLock, isCameraUsable} = useRepairCardVehicle();
  const isRinging = useSelector(selectIsVehicleRinging);
  const isUnlocked = useSelector((state: RootState) => selectIsVehicleUnlockedByUuid(state, vehicle?.uuid));
  const canReplaceQR = useSelector(selectCanReplaceQR);
  const canReplaceLicensePlate = useSelector(selectCanReplaceLicensePlate);
  const isBeingServiced = useSelector(selectIsVehicleBeingServiced);
  const isBusy = useSelector(selectIsVehicleOrHelmetLockChanging);
  useEffect(() => setLoading(isBusy), [isBusy, setLoading]);
  if (!vehicle) return null;

  const uuid = details?.uuid;
  const isDisassembled = vehicle.state === DISASSEMBLED;
  const changeLock = () => dispatch(changeVehicleLockStateAction({uuid: uuid ?? vehicle.uuid}));
  return (
    <ActionButtonsGrid variant="compact">
      <ButtonIconRing
        isRinging={isRinging}
        disabled={isDisassembled || !uuid}
        onRingPress={() => uuid && dispatch(startRingVehicleAction({vehicle_uuid: uuid}))}
        onSilencePress={() => dispatch(stopRingVehicleAction())}
      />
      <ButtonIconLock
        isLocked={!isUnlocked}
        disabled={isDisassembled || !uuid}
        onLockPress={changeLock}
        onUnlockPress={changeLock}
      />
      <ButtonIconVehicleIsFine
        disabled={!statesWithEnabledVehicleIsFineButton.includes(vehicle.state)}
        onPress={onVehicleIsFinePress}
      />
      <ButtonIconHistory onPress={() => navigation.navigate('RepairHistoryScreen')} />
      <ButtonIconBatterySwap
        disabled={isDisassembled || !details?.is_battery_swappable || !uuid}
        onPress={() => uuid && dispatch(openBatteryCompartmentAction({vehicle_uuid: uuid}))}
      />
      {isBeingServiced && canReplaceQR && (
        <ButtonIconReplaceQR
          onPress={() =>
            navigation.navigate('ReplaceQRPlateScannerScreen', {mode: ReplaceQRPlateScannerMode.SCAN_PREVIOUS})
          }
        />
      )}
      {isBeingServiced && canReplaceLicensePlate && (
        <ButtonIconReplaceLicensePlate
          disabled={!uuid}
          onPress={() =>
            uuid &&
            navigation.navigate('ReplaceLicensePlateScannerScreen', {
              vehicleUuid: uuid,
              licensePlate: details.licence_plate ?? '',
            })
          }
        />
      )}
      {(hasHelmet || hasCableLock || isCameraUsable) && (
        <ButtonIconMore disabled={isDisassembled} onPress={() => dispatch(openScooterServiceMenuAction())} />
      )}
    </ActionButtonsGrid>
  );
}
