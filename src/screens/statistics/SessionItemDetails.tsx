import {useMemo} from 'react';
import {useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';

import {BaseRowComponent} from '../../components/rows/BaseRowComponent';
import type {StatisticsSessionDetail} from '../../gen/didodoVazaz/records/StatisticsSessionDetail';
import {Colors, Icon, type IconName, Text} from '../../uikit';
import {formatRelativeTime} from '../../utils/formatRelativeTime';
import {formatUserFullName} from '../../utils/formatUserFullName';

interface SessionItemDetailsItemProps {
  labelIntlId: string;
  value: string;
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

export function SessionItemDetails({sessionDetail}: {sessionDetail: StatisticsSessionDetail}) {
  const intl = useIntl();
  const ids = $tid.screens.SessionItemDetailScreen;
  const rows = useMemo((): SessionItemDetailsItemProps[] => {
    const {charger_info, city_name} = sessionDetail;
    const since = (seconds: number | undefined, labelIntlId: string, icon: IconName) =>
      seconds ? [{labelIntlId, icon, value: formatRelativeTime(intl, seconds * 1000)}] : [];
    return [
      ...(charger_info
        ? [
            {
              labelIntlId: $tk.global.charger,
              icon: 'user-filled' as const,
              value: formatUserFullName(charger_info, intl.formatMessage),
              testID: ids.charger,
            },
          ]
        : []),
      ...(city_name
        ? [{labelIntlId: $tk.global.city, icon: 'location-pin-filled' as const, value: city_name, testID: ids.city}]
        : []),
      ...since(sessionDetail.vehicle_last_update_at, $tk.global.lastSync, 'refresh-filled'),
      ...since(sessionDetail.vehicle_last_scan_at, $tk.global.lastScan, 'qr-code'),
      ...since(sessionDetail.vehicle_last_order_finish_at, $tk.global.lastOrderFinish, 'finish'),
    ];
  }, [sessionDetail, intl, ids]);
  return (
    <View style={styles.rows}>
      {rows.map((row, index) => (
        <SessionItemDetailsItem key={row.labelIntlId} {...row} noBorder={index === rows.length - 1} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({rows: {paddingHorizontal: 24}});
