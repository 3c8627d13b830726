import sortBy from 'lodash/sortBy';
import {useIntl} from 'react-intl';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Colors, getHitSlop, Icon, Text} from '../../uikit';
import {TouchableArea} from '../buttons/TouchableArea';
import {CopyToClipboard} from '../notices/CopyToClipboard';
import {useDayFormatters} from '../period/useDayFormatters';

export interface DisplayedReport {
  key: string;
  reportType: string;
  title?: string;
  reporterName?: string;
  /** Unix timestamp in seconds. */
  timestamp?: number;
  comment?: string;
  onPress?: (detail: DisplayedReport) => void;
}

function ReportRow({detail}: {detail: DisplayedReport}) {
  const intl = useIntl();
  const {formatDateTimeWithDay} = useDayFormatters();
  const {reportType, title, reporterName, timestamp, comment, onPress} = detail;
  const header = (
    <>
      <View style={styles.texts}>
        <Text type="BodyMRegular">
          <Text type="BodyMAccent">{reportType}:</Text> {[title, reporterName].filter(Boolean).join(' • ')}
        </Text>
        {!!timestamp && (
          <Text type="BodySRegular" color={Colors.content.secondary}>
            {formatDateTimeWithDay(timestamp * 1000)}
          </Text>
        )}
      </View>
      {onPress && <Icon name="chevron-right" size={24} />}
    </>
  );
  return (
    <View style={styles.report}>
      {onPress ? (
        <TouchableArea hitSlop={getHitSlop(12)} style={styles.header} onPress={() => onPress(detail)}>
          {header}
        </TouchableArea>
      ) : (
        <View style={styles.header}>{header}</View>
      )}
      {/* Keep this outside the header, which can be a button. Screen readers can't reach a button inside a button. */}
      {!!comment && (
        <View>
          <Text type="BodySAccent">{intl.formatMessage({id: $tk.global.comment})}:</Text>
          <CopyToClipboard value={comment}>
            <Text type="BodyMRegular" style={styles.comment}>
              {comment}
            </Text>
          </CopyToClipboard>
        </View>
      )}
    </View>
  );
}

interface VehicleIssueReportsDetailsSectionProps {
  details: readonly DisplayedReport[];
  style?: StyleProp<ViewStyle>;
}

/** Lists reports from newest to oldest. Reports without a timestamp come last. */
export const VehicleIssueReportsDetailsSection = ({details, style}: VehicleIssueReportsDetailsSectionProps) => (
  <View style={[styles.list, style]}>
    {sortBy(details, ({timestamp}) => -(timestamp ?? 0)).map(detail => (
      <ReportRow key={detail.key} detail={detail} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: {gap: 8},
  report: {
    gap: 4,
    padding: 12,
    borderRadius: 12,
    backgroundColor: Colors.bg.warningSecondary,
  },
  header: {flexDirection: 'row', alignItems: 'center', gap: 8},
  texts: {flex: 1, gap: 4},
  comment: {flexShrink: 1},
});
