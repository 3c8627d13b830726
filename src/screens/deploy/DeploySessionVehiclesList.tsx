import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {RemoveButton} from '../../components/buttons/RemoveButton';
import {BaseRowComponent} from '../../components/rows/BaseRowComponent';
import {BatteryCharge} from '../../components/vehicle/BatteryCharge';
import {ButtonCableLock, ButtonCableUnlock} from '../../components/vehicle/equipmentButtons';
import {useCableLockButtonProps} from '../../components/vehicle/useCableLockButtonProps';
import {VehicleIcon} from '../../components/vehicle/VehicleIcon';
import {VehicleFeatureEnum} from '../../gen/didodoVazaz/enums/VehicleFeatureEnum';
import type {RootState} from '../../rdx/rootState';
import {selectVehicleDetailsByUuid} from '../../rdx/vehicle/details/selectors';
import {vehicleHasFeature} from '../../rdx/vehicle/vehicleRecords';
import {Colors, Icon, Text} from '../../uikit';
import {LockIconTimer} from './LockIconTimer';
import type {DeploySessionVehicle} from './useDeploySessionVehiclesList';

interface VehicleRemovalProps {
  /** Called with the vehicle's ID. If omitted, vehicles can't be removed. */
  onRemovePress?: (id: number) => void;
}

const DeployStatusIcon = ({isDeployed}: {isDeployed: boolean}) => (
  <Icon
    name={isDeployed ? 'check-circle-filled' : 'alert-filled'}
    size={20}
    color={isDeployed ? Colors.content.positivePrimary : Colors.content.dangerPrimary}
  />
);

function CableLockButtons({uuid}: {uuid: string}) {
  const {cableUnlock, cableLock} = useCableLockButtonProps(uuid);
  const hasCableLock = useSelector((state: RootState) => {
    const details = selectVehicleDetailsByUuid(state, uuid);
    return details !== null && vehicleHasFeature(details, VehicleFeatureEnum.CABLE_LOCK);
  });
  return (
    hasCableLock && (
      <>
        <ButtonCableUnlock size={40} withText={false} {...cableUnlock} />
        <ButtonCableLock size={40} withText={false} {...cableLock} />
      </>
    )
  );
}

function DeploySessionVehicleItem({vehicle, onRemovePress}: {vehicle: DeploySessionVehicle} & VehicleRemovalProps) {
  const {id, uuid, vehicle_type, vehicle_charge, unlocked_until, is_deployed, failed_reason} = vehicle;
  return (
    <BaseRowComponent
      isRow
      icon={<VehicleIcon type={vehicle_type} />}
      rightPart={
        <View style={styles.controls}>
          <CableLockButtons uuid={uuid} />
          {unlocked_until !== undefined && <LockIconTimer unlockedUntil={unlocked_until} />}
          {is_deployed !== undefined && <DeployStatusIcon isDeployed={is_deployed} />}
          {onRemovePress && <RemoveButton onPress={() => onRemovePress(id)} />}
        </View>
      }
    >
      <View style={styles.texts}>
        <View style={styles.title}>
          <Text type="BodyMAccent">{uuid}</Text>
          <BatteryCharge chargeLevel={vehicle_charge} />
        </View>
        {failed_reason && (
          <Text type="BodySRegular" color={Colors.content.dangerPrimary}>
            {failed_reason}
          </Text>
        )}
      </View>
    </BaseRowComponent>
  );
}

interface DeploySessionVehiclesListProps extends VehicleRemovalProps {
  vehicles: readonly DeploySessionVehicle[];
}

/**
 * Must be placed inside a scroll view. The list doesn't include one, because bottom sheets need a different kind of
 * scroll view than screens.
 */
export const DeploySessionVehiclesList = ({vehicles, onRemovePress}: DeploySessionVehiclesListProps) => (
  <View style={styles.list}>
    {vehicles.map(vehicle => (
      <DeploySessionVehicleItem key={vehicle.id} vehicle={vehicle} onRemovePress={onRemovePress} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: {paddingHorizontal: 24},
  texts: {flex: 1, gap: 4},
  title: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 4},
  controls: {flexDirection: 'row', alignItems: 'center', gap: 8},
});
