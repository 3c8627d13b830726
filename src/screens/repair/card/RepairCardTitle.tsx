/*
 * Lays out one centred row that identifies the vehicle and points out missing spare parts. The
 * vehicle and the parts flag are props, but the licence plate is looked up in the store's vehicle
 * details by UUID, so it may appear later than the rest.
 */
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {BatteryCharge} from '../../../components/vehicle/BatteryCharge';
import {LicensePlateLabel} from '../../../components/vehicle/LicensePlateLabel';
import type {VehicleAndReportsState} from '../../../gen/didodoVazaz/records/VehicleAndReportsState';
import type {RootState} from '../../../rdx/rootState';
import {selectVehicleDetailsByUuid} from '../../../rdx/vehicle/details/selectors';
import {Colors, Icon, Text} from '../../../uikit';

interface RepairCardTitleProps {
  vehicle?: VehicleAndReportsState['vehicle'];
  hasMissingSpareParts?: boolean;
}

export function RepairCardTitle({vehicle, hasMissingSpareParts}: RepairCardTitleProps) {
  // Selected before the null check, because a hook must not be skipped when there is no vehicle.
  const plate = useSelector((state: RootState) => selectVehicleDetailsByUuid(state, vehicle?.uuid)?.licence_plate);
  // A charge of 0 still shows the battery below, since only undefined hides it.
  if (!vehicle) return null;
  return (
    <View style={styles.row}>
      {plate && <LicensePlateLabel value={plate} containerStyle={styles.plate} />}
      <Text type="HeadingXS" numberOfLines={1}>
        {vehicle.uuid}
      </Text>
      {vehicle.charge !== undefined && <BatteryCharge chargeLevel={vehicle.charge} />}
      {hasMissingSpareParts && <Icon name="repair-remove" size={24} color={Colors.red900} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8},
  plate: {maxWidth: 72, flexShrink: 1},
});
