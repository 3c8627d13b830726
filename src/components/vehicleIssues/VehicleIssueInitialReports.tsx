import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';

import type {IssueToInspect} from '../../gen/didodoVazaz/records/VehicleIssueReportViews';
import {Text} from '../../uikit';
import {ButtonInfo} from '../buttons/ButtonInfo';
import {Separator} from '../screen/Separator';

interface VehicleIssueInitialReportsProps {
  issueReports: readonly IssueToInspect[];
  onInfoPress?: (issue: IssueToInspect) => void;
}

/** Lists the reported issue categories that haven't been inspected yet. */
export const VehicleIssueInitialReports = ({issueReports, onInfoPress}: VehicleIssueInitialReportsProps) => (
  <View>
    {issueReports.map((issue, index) => (
      <Fragment key={issue.vehicle_issue_category_id}>
        {index > 0 && <Separator noPadding />}
        <View style={styles.row}>
          <Text type="BodyMAccent" style={styles.name}>
            {issue.vehicle_issue_category_name}
          </Text>
          {onInfoPress && <ButtonInfo onPress={() => onInfoPress(issue)} />}
        </View>
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12},
  name: {flex: 1},
});
