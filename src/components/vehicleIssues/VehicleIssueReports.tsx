import {StyleSheet, View} from 'react-native';

import type {
  InspectedIssue,
  IssueToInspect,
  PreviousReport,
} from '../../gen/didodoVazaz/records/VehicleIssueReportViews';
import {Button} from '../../uikit';
import {Placeholder} from '../screen/Placeholder';
import {VehicleIssueInitialReports} from './VehicleIssueInitialReports';
import type {InspectedIssueHandlers} from './VehicleIssueInspectedReportItem';
import {VehicleIssueInspectedReports} from './VehicleIssueInspectedReports';
import {VehicleIssuePreviousReports} from './VehicleIssuePreviousReports';
import {VehicleIssueReportsHeader} from './VehicleIssueReportsHeader';

interface VehicleIssueReportsProps extends InspectedIssueHandlers {
  issueInitialReports: readonly IssueToInspect[];
  issueReportsToResolve?: readonly InspectedIssue[];
  resolvedIssueReports?: readonly InspectedIssue[];
  previousIssueReports?: readonly PreviousReport[];
  showHeader?: boolean;
  /** If set, there is a button to add an issue. */
  onAddPress?: () => void;
  /** If set, each issue to inspect has a button that shows who reported it. */
  onInfoPress?: (issue: IssueToInspect) => void;
}

/** Lists everything that was reported about a vehicle. Without handlers, the list is read-only. */
export function VehicleIssueReports({
  issueInitialReports,
  issueReportsToResolve = [],
  resolvedIssueReports = [],
  previousIssueReports = [],
  showHeader = true,
  onAddPress,
  onInfoPress,
  ...handlers
}: VehicleIssueReportsProps) {
  const inspectedCount = issueReportsToResolve.length + resolvedIssueReports.length;
  const count = issueInitialReports.length + inspectedCount + previousIssueReports.length;
  return (
    <View style={styles.list}>
      {showHeader && (
        <VehicleIssueReportsHeader intlId={$tk.views.RepairCardScreen.reportedIssuesWithCount} count={count} />
      )}
      {count === 0 && <Placeholder isSmall intlId={$tk.views.RepairCardScreen.noIssuesAddedYet} />}
      {previousIssueReports.length > 0 && <VehicleIssuePreviousReports reports={previousIssueReports} />}
      {onAddPress && (
        <Button
          type="Secondary"
          intlId={$tk.views.ReportIssues.addIssue}
          onPress={onAddPress}
          testID={$tid.components.ReportsList.addIssueButton}
        />
      )}
      {issueInitialReports.length > 0 && (
        <VehicleIssueInitialReports issueReports={issueInitialReports} onInfoPress={onInfoPress} />
      )}
      {inspectedCount > 0 && (
        <VehicleIssueInspectedReports
          issueReportsToResolve={issueReportsToResolve}
          resolvedIssueReports={resolvedIssueReports}
          {...handlers}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({list: {gap: 16}});
