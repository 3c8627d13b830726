import {useMemo} from 'react';
import {type IntlShape, useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';

import {BaseRowComponent} from '../../components/rows/BaseRowComponent';
import type {StatisticsSessionDetail} from '../../gen/didodoVazaz/records/StatisticsSessionDetail';
import {Colors, Icon, type IconName, Text} from '../../uikit';
import {formatRelativeTime} from '../../utils/formatRelativeTime';
import {formatUserFullName} from '../../utils/formatUserFullName';

const ids = $tid.screens.SessionItemDetailScreen;

interface SessionItemDetailsItemProps {
  labelIntlId: string;
  /** Rows without a value are hidden. */
  value?: string;
  icon: IconName;
  noBorder?: boolean;
  testID?: string;
}

const SessionItemDetailsItem = ({labelIntlId, value, icon, noBorder, testID}: SessionItemDetailsItemProps) => (
  <BaseRowComponent
    isRow
    noBorder={noBorder}
    icon={<Icon name={icon} size={24} color={Colors.content.primary} />}
    rightPart={
      <Text type="BodyMRegular" color={Colors.content.secondary}>
        {value}
      </Text>
    }
    testID={testID}
  >
    <Text type="BodyMRegular" intlId={labelIntlId} />
  </BaseRowComponent>
);

function getDetailRows(detail: StatisticsSessionDetail, intl: IntlShape): SessionItemDetailsItemProps[] {
  const {charger_info, city_name, vehicle_last_update_at, vehicle_last_scan_at, vehicle_last_order_finish_at} = detail;
  const formatTimeSince = (seconds?: number) => (seconds ? formatRelativeTime(intl, seconds * 1000) : undefined);
  const rows: SessionItemDetailsItemProps[] = [
    {
      labelIntlId: $tk.global.charger,
      icon: 'user-filled',
      value: charger_info && formatUserFullName(charger_info, intl.formatMessage),
      testID: ids.charger,
    },
    {labelIntlId: $tk.global.city, icon: 'location-pin-filled', value: city_name, testID: ids.city},
    {labelIntlId: $tk.global.lastSync, icon: 'refresh-filled', value: formatTimeSince(vehicle_last_update_at)},
    {labelIntlId: $tk.global.lastScan, icon: 'qr-code', value: formatTimeSince(vehicle_last_scan_at)},
    {labelIntlId: $tk.global.lastOrderFinish, icon: 'finish', value: formatTimeSince(vehicle_last_order_finish_at)},
  ];
  return rows.filter(({value}) => value);
}

export function SessionItemDetails({sessionDetail}: {sessionDetail: StatisticsSessionDetail}) {
  const intl = useIntl();
  // The relative times stay the same while the screen is open.
  const rows = useMemo(() => getDetailRows(sessionDetail, intl), [sessionDetail, intl]);
  return (
    <View style={styles.rows}>
      {rows.map((row, index) => (
        <SessionItemDetailsItem key={row.labelIntlId} {...row} noBorder={index === rows.length - 1} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({rows: {paddingHorizontal: 24}});
