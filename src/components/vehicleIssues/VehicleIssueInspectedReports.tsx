import groupBy from 'lodash/groupBy';
import sortBy from 'lodash/sortBy';
import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';

import type {InspectedIssue} from '../../gen/didodoVazaz/records/VehicleIssueReportViews';
import {Text} from '../../uikit';
import {Separator} from '../screen/Separator';
import {type InspectedIssueHandlers, VehicleIssueInspectedReportItem} from './VehicleIssueInspectedReportItem';

interface VehicleIssueInspectedReportsProps extends InspectedIssueHandlers {
  issueReportsToResolve: readonly InspectedIssue[];
  resolvedIssueReports: readonly InspectedIssue[];
}

/** Lists the issues that an inspection has confirmed, both open and resolved, grouped by category. */
export function VehicleIssueInspectedReports({
  issueReportsToResolve,
  resolvedIssueReports,
  ...handlers
}: VehicleIssueInspectedReportsProps) {
  const groups = groupBy([...issueReportsToResolve, ...resolvedIssueReports], 'vehicle_issue_category_id');
  return (
    <View>
      {sortBy(Object.entries(groups), ([categoryId]) => categoryId).map(([categoryId, issues], groupIndex) => (
        <Fragment key={categoryId}>
          {groupIndex > 0 && <Separator noPadding />}
          <Text type="BodyMAccent" style={styles.category}>
            {issues[0]!.vehicle_issue_category_name}
          </Text>
          {sortBy(issues, 'vehicle_issue_subcategory_id').map((issue, index) => (
            <Fragment key={index}>
              <Separator noPadding />
              <VehicleIssueInspectedReportItem
                item={issue}
                isResolved={resolvedIssueReports.includes(issue)}
                {...handlers}
              />
            </Fragment>
          ))}
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({category: {paddingVertical: 16}});
