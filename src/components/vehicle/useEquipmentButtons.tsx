import type {ReactElement} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import {selectShouldScanBeforeCollect} from '../../rdx/collection/collectVehicle/selectors';
import {openBatteryCompartmentAction} from '../../rdx/collection/swapBattery/actions';
import type {RootState} from '../../rdx/rootState';
import {lockVehicleHelmetAsyncAction, unlockVehicleHelmetAsyncAction} from '../../rdx/vehicle/equipment/actions';
import {
  selectIsVehicleHelmetLockStarted,
  selectIsVehicleHelmetLockSuccessful,
  selectIsVehicleHelmetUnlockStarted,
  selectIsVehicleHelmetUnlockSuccessful,
} from '../../rdx/vehicle/equipment/selectors';
import {
  selectIsSelectedVehicleBatteryUnderRiskOfFire,
  selectIsVehicleEquippedWithCableLock,
  selectIsVehicleEquippedWithHelmet,
} from '../../rdx/vehicle/selectors';
import {ButtonIconBatterySwap} from './ButtonIconBatterySwap';
import {ButtonCableLock, ButtonCableUnlock, ButtonHelmetLock, ButtonHelmetUnlock} from './equipmentButtons';
import {useCableLockButtonProps} from './useCableLockButtonProps';

/**
 * Returns the buttons for the selected vehicle's equipment, in display order. Returns an array instead of rendering a
 * component, because the button grid needs to know the number of buttons.
 */
export function useEquipmentButtons({
  uuid,
  is_helmet_lock_code_present: hasHelmetLockCode,
  is_battery_swappable: isBatterySwappable,
}: VehicleDetailsRecord): ReactElement[] {
  const dispatch = useDispatch();
  // The worker has to be at the vehicle to unlock the helmet, so the vehicle must be scanned first.
  const hasHelmet = useSelector(
    (state: RootState) => selectIsVehicleEquippedWithHelmet(state) && !selectShouldScanBeforeCollect(state),
  );
  const hasCableLock = useSelector(selectIsVehicleEquippedWithCableLock);
  const isUnderRiskOfFire = useSelector(selectIsSelectedVehicleBatteryUnderRiskOfFire);
  const helmetUnlock = {
    isPending: useSelector(selectIsVehicleHelmetUnlockStarted),
    isSuccessful: useSelector(selectIsVehicleHelmetUnlockSuccessful),
  };
  const helmetLock = {
    isPending: useSelector(selectIsVehicleHelmetLockStarted),
    isSuccessful: useSelector(selectIsVehicleHelmetLockSuccessful),
  };
  const {cableUnlock, cableLock} = useCableLockButtonProps(uuid);

  const send = (makeAction: (payload: {vehicle_uuid: string}) => {type: string}) => () => {
    if (uuid) dispatch(makeAction({vehicle_uuid: uuid}));
  };
  const buttons = [
    hasHelmet && (
      <ButtonHelmetUnlock key="unlockHelmet" {...helmetUnlock} onPress={send(unlockVehicleHelmetAsyncAction.request)} />
    ),
    hasHelmet && !hasHelmetLockCode && (
      <ButtonHelmetLock key="lockHelmet" {...helmetLock} onPress={send(lockVehicleHelmetAsyncAction.request)} />
    ),
    hasCableLock && <ButtonCableUnlock key="unlockCable" {...cableUnlock} />,
    hasCableLock && <ButtonCableLock key="lockCable" {...cableLock} />,
    isUnderRiskOfFire && (
      <ButtonIconBatterySwap
        key="unlockBattery"
        disabled={!isBatterySwappable || !uuid}
        onPress={send(openBatteryCompartmentAction)}
      />
    ),
  ];
  return buttons.filter(button => button !== false);
}
