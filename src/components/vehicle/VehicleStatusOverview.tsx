import {Fragment} from 'react';
import {useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';

import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import {getVehicleIconName, getVehicleModelTranslationKey} from '../../rdx/vehicle/vehicleLabels';
import {Colors, Icon, type IconName, Text} from '../../uikit';
import {formatRelativeDateTime} from '../../utils/formatDateTime';
import {Separator} from '../screen/Separator';

interface VehicleStatusOverviewItemProps {
  iconName: IconName;
  titleId: string;
  value?: string | null;
}

const VehicleStatusOverviewItem = ({iconName, titleId, value}: VehicleStatusOverviewItemProps) => (
  <View style={styles.row}>
    <Icon name={iconName} size={24} />
    <Text type="BodyMRegular" intlId={titleId} style={styles.title} />
    <Text type="BodyMRegular" color={Colors.content.secondary} style={styles.value}>
      {value}
    </Text>
  </View>
);

interface VehicleStatusOverviewProps {
  vehicleDetails: VehicleDetailsRecord;
}

export function VehicleStatusOverview({vehicleDetails}: VehicleStatusOverviewProps) {
  const intl = useIntl();
  const formatTime = (seconds?: number) => (seconds ? formatRelativeDateTime(seconds * 1000, intl) : undefined);
  const {vehicle_model: model} = vehicleDetails;
  const rows: [iconName: IconName, titleId: string, value: string | null | undefined][] = [
    ['location-pin-filled', $tk.global.city, vehicleDetails.city_name],
    ['refresh-filled', $tk.global.vehicleDetails.lastUpdate, formatTime(vehicleDetails.last_update)],
    ['qr-code', $tk.global.vehicleDetails.lastScan, formatTime(vehicleDetails.last_scanned_ts)],
    ['finish', $tk.views.VehicleCard.lastOrderFinish, formatTime(vehicleDetails.last_finished_order_time)],
    [
      'task-licence-plate-replacement',
      $tk.views.VehicleCard.licensePlateUpdate,
      formatTime(vehicleDetails.last_licence_plate_replacement_time),
    ],
    [
      getVehicleIconName(model),
      $tk.global.vehicleDetails.vehicleModel,
      intl.formatMessage({id: getVehicleModelTranslationKey(model)}),
    ],
  ];
  return rows
    .filter(([, , value]) => value)
    .map(([iconName, titleId, value], index) => (
      <Fragment key={titleId}>
        {index > 0 && <Separator noPadding />}
        <VehicleStatusOverviewItem iconName={iconName} titleId={titleId} value={value} />
      </Fragment>
    ));
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12},
  title: {flexGrow: 1, flexShrink: 1},
  value: {flexShrink: 1, textAlign: 'right'},
});
