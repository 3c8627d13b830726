import {useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';

import {useDayFormatters} from '../../components/period/useDayFormatters';
import {Colors, Text} from '../../uikit';
import {formatDuration} from '../../utils/formatDuration';

const intlIds = $tk.views.StatisticsDetailsHeader;

interface StatitisticsDetailsHeaderProps {
  /** Unix timestamp in milliseconds. */
  startTime: number;
  /** Undefined while the session is ongoing. */
  endTime?: number;
}

export function StatitisticsDetailsHeader({startTime, endTime}: StatitisticsDetailsHeaderProps) {
  const intl = useIntl();
  const {formatDateTimeWithDay} = useDayFormatters();
  const start = formatDateTimeWithDay(startTime);
  return (
    <View>
      <Text type="HeadingS" intlId={intlIds.periodTitle} />
      <View style={styles.line}>
        <Text type="BodySRegular" color={Colors.content.secondary} style={styles.moments}>
          {endTime === undefined ? start : `${start} — \n${formatDateTimeWithDay(endTime)}`}
        </Text>
        {endTime !== undefined && (
          <Text type="BodySRegular" color={Colors.content.secondary}>
            <Text type="BodySRegular" color={Colors.content.secondary} intlId={intlIds.totalLabel} />
            {formatDuration((endTime - startTime) / 1000, intl)}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {flexDirection: 'row', justifyContent: 'space-between', gap: 12},
  moments: {flexShrink: 1},
});
