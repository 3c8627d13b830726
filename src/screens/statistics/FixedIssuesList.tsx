import {StyleSheet, View} from 'react-native';

import {Separator} from '../../components/screen/Separator';
import type {FixedIssueItem} from '../../gen/didodoVazaz/records/MechanicStatistics';
import {Text} from '../../uikit';
import {ReportsCommentsList} from './ReportsCommentsList';

interface FixedIssuesListProps {
  /** Number of issues, shown in the heading. */
  count: number;
  issues: readonly FixedIssueItem[];
  withQuantities?: boolean;
}

export const FixedIssuesList = ({count, issues, withQuantities}: FixedIssuesListProps) => (
  <View>
    <Text
      type="HeadingS"
      intlId={$tk.views.VehicleRepairStatisticsScreen.fixedIssuesTitle}
      intlValues={{fixedIssueCount: count}}
    />
    {issues.map(({name, display_name, quantity, comment}, index) => (
      <View key={name}>
        {index > 0 && <Separator noPadding />}
        <View style={styles.issue}>
          <Text type="BodyMRegular">
            {withQuantities && quantity !== undefined ? `${quantity} x ${display_name}` : display_name}
          </Text>
          {comment && <ReportsCommentsList comments={[comment]} />}
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({issue: {paddingVertical: 12}});
