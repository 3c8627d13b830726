import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {LoadingOverlay} from '../../components/modals/LoadingOverlay';
import {AppScreen} from '../../components/screen/AppScreen';
import {ButtonIconLock} from '../../components/vehicle/ButtonIconLock';
import {ButtonCableLock, ButtonCableUnlock} from '../../components/vehicle/equipmentButtons';
import {useCableLockButtonProps} from '../../components/vehicle/useCableLockButtonProps';
import {VehicleUnlockTopOverlay} from '../../components/vehicleActions/UnlockTopOverlay';
import {
  changeVehicleLockStateAction,
  dismissChangeVehicleLockStateErrorAction,
} from '../../rdx/collection/lock/actions';
import {
  selectChangeLockStateError,
  selectIsChangeLockStateInProgress,
  selectUnlockedUntil,
} from '../../rdx/collection/lock/selectors';
import {selectOfficialsInspectionLastScannedIdentifier} from '../../rdx/officialsInspection/selectors';
import type {RootState} from '../../rdx/rootState';
import {getIsVehicleStateRequestInProgress} from '../../rdx/service/vehicleAndReports/selectors';
import {getVehicleDetailsAsyncAction} from '../../rdx/vehicle/details/actions';
import {selectVehicleDetailsByUuid} from '../../rdx/vehicle/details/selectors';
import {lockUnlockVehicleCableDismissErrorAction} from '../../rdx/vehicle/equipment/actions';
import {selectVehicleCableError} from '../../rdx/vehicle/equipment/selectors';
import {makeVehicleHandleForUuid} from '../../rdx/vehicle/vehicleHandles';
import {InfoBox} from '../../uikit';
import {useOnBecomingTrue} from '../../utils/hooks/useOnBecomingTrue';

const ids = $tid.screens.OfficialsInspectionScreen;

function VehicleLockButtons({uuid, isUnlocked}: {uuid: string; isUnlocked: boolean}) {
  const dispatch = useDispatch();
  const isChanging = useSelector(selectIsChangeLockStateInProgress);
  const {cableUnlock, cableLock} = useCableLockButtonProps(uuid);

  // Refetch on success and on failure: either way the vehicle's state may have changed.
  useOnBecomingTrue(!isChanging, () =>
    dispatch(getVehicleDetailsAsyncAction.request({vehicleHandle: makeVehicleHandleForUuid(uuid)})),
  );

  const toggle = () => dispatch(changeVehicleLockStateAction(uuid));
  return (
    <View style={styles.buttons}>
      <ButtonIconLock
        isLocked={!isUnlocked}
        disabled={isChanging}
        onLockPress={toggle}
        onUnlockPress={toggle}
        testID={ids.buttonLock}
      />
      <ButtonCableUnlock {...cableUnlock} />
      <ButtonCableLock {...cableLock} />
    </View>
  );
}

function VehicleLockErrorDialog({uuid}: {uuid: string | null}) {
  const dispatch = useDispatch();
  const lockError = useSelector(selectChangeLockStateError);
  const cableError = useSelector((state: RootState) => selectVehicleCableError(state, uuid));
  const dismiss = () => {
    if (lockError) dispatch(dismissChangeVehicleLockStateErrorAction());
    if (cableError && uuid) dispatch(lockUnlockVehicleCableDismissErrorAction({vehicle_uuid: uuid}));
  };
  return <DismissibleErrorDialog error={lockError ?? cableError} onDismiss={dismiss} />;
}

/** Lets a city official unlock a vehicle to move it out of the way, and lock it again. */
export function OfficialsInspectionScreen() {
  const navigation = useNavigation();
  const uuid = useSelector(selectOfficialsInspectionLastScannedIdentifier);
  const details = useSelector((state: RootState) => selectVehicleDetailsByUuid(state, uuid));
  // Don't use `unlocked_for_test_until` from the vehicle details. It may be outdated, because refetching the details
  // after a lock change can fail.
  const unlockedUntil = useSelector((state: RootState) => (uuid ? selectUnlockedUntil(state, uuid) : undefined));
  const isLoading = useSelector(getIsVehicleStateRequestInProgress);
  return (
    <AppScreen
      navigation={navigation}
      heading={uuid}
      overlay={
        <VehicleUnlockTopOverlay
          key={uuid}
          vehicleDetails={details && {...details, unlocked_for_test_until: unlockedUntil}}
        />
      }
    >
      <View style={styles.content} testID={ids.view}>
        <InfoBox type="info" messageIntlId={$tk.views.OfficialsInspectionScreen.message} />
        {uuid && <VehicleLockButtons key={uuid} uuid={uuid} isUnlocked={Boolean(unlockedUntil)} />}
        {/* The loading overlay covers only this view, so the back button stays usable. */}
        {isLoading && <LoadingOverlay />}
      </View>
      <VehicleLockErrorDialog uuid={uuid} />
    </AppScreen>
  );
}

const styles = StyleSheet.create({
  content: {flex: 1, padding: 16, gap: 24},
  buttons: {flexDirection: 'row', justifyContent: 'center', gap: 24},
});
