import {useNavigation} from '@react-navigation/native';
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {RoundIcon} from '../../components/RoundIcon';
import {BaseRowComponent} from '../../components/rows/BaseRowComponent';
import {VehicleIcon} from '../../components/vehicle/VehicleIcon';
import {ChargerActionServiceState} from '../../gen/didodoVazaz/enums/ChargerActionServiceState';
import type {RepairSessionHistoryItem} from '../../gen/didodoVazaz/records/MechanicStatistics';
import {Colors, Icon, Text, type TextProps} from '../../uikit';
import {formatDateTime} from '../../utils/formatDateTime';
import {OngoingIndicator} from './OngoingIndicator';

const intlIds = $tk.views.MechanicStatisticsScreen;

const SecondaryText = (props: TextProps) => <Text type="BodySRegular" color={Colors.content.secondary} {...props} />;

export const MechanicStatisticsSessionHistoryItem = memo(function MechanicStatisticsSessionHistoryItem({
  sessionHistoryItem: item,
}: {
  sessionHistoryItem: RepairSessionHistoryItem;
}) {
  const {navigate} = useNavigation();
  const {id: serviceActionId, vehicle_uuid: vehicleUuid, repair_state} = item;
  const isOngoing = repair_state === ChargerActionServiceState.SERVICING;
  const open =
    !isOngoing && vehicleUuid
      ? () => navigate('VehicleRepairStatisticsScreen', {serviceActionId, vehicleUuid})
      : undefined;
  return (
    <BaseRowComponent
      isRow
      onPress={open}
      icon={
        <RoundIcon
          size={40}
          iconBackgroundColor={Colors.bg.neutralSecondary}
          icon={<VehicleIcon type={item.vehicle_type} size={16} />}
        />
      }
      rightPart={
        <View style={styles.right}>
          <View style={styles.counts}>
            <SecondaryText intlId={intlIds.fixedIssuesLabel} intlValues={{issueCount: item.fixed_issues}} />
            <SecondaryText intlId={intlIds.usedSparePartsLabel} intlValues={{sparePartCount: item.used_spare_parts}} />
            {item.logged_missing_spare_parts > 0 && (
              <SecondaryText
                intlId={intlIds.missingSparePartsLabel}
                intlValues={{sparePartCount: item.logged_missing_spare_parts}}
              />
            )}
          </View>
          <View style={!open && styles.noChevron}>
            <Icon name="chevron-right" size={16} color={Colors.content.secondary} />
          </View>
        </View>
      }
    >
      <View style={styles.texts}>
        {vehicleUuid && <Text type="BodyMRegular">{vehicleUuid}</Text>}
        {isOngoing && <OngoingIndicator />}
        {repair_state === ChargerActionServiceState.FAILED && (
          <SecondaryText color={Colors.content.dangerPrimary} intlId={intlIds.failedLabel} />
        )}
        {!!item.timestamp && <SecondaryText>{formatDateTime(item.timestamp * 1000)}</SecondaryText>}
      </View>
    </BaseRowComponent>
  );
});

const styles = StyleSheet.create({
  texts: {flex: 1},
  right: {flexDirection: 'row', alignItems: 'center', gap: 8},
  counts: {alignItems: 'flex-end'},
  // Hides the icon but keeps its space, so all rows stay aligned.
  noChevron: {opacity: 0},
});
