/*
 * Connects the issue list to the store: the reports come from selectors, the press handlers from
 * the parent, and nothing is kept here.
 */
import {type ComponentProps} from 'react';
import {useSelector} from 'react-redux';

import {VehicleIssueReports} from '../../../components/vehicleIssues/VehicleIssueReports';
import {selectVehicleIssueReports, selectVehicleReportsSorted} from '../../../rdx/service/vehicleAndReports/selectors';

/**
 * Taking the handler types from the wrapped component keeps both in step, so a changed signature
 * there becomes a type error at the callers.
 */
type RepairVehicleIssuesProps = Pick<
  ComponentProps<typeof VehicleIssueReports>,
  'onAddPress' | 'onResolvePress' | 'onRemovePress' | 'onInfoPress'
>;

export function RepairVehicleIssues(handlers: RepairVehicleIssuesProps) {
  const issues = useSelector(selectVehicleIssueReports);
  const previousReports = useSelector(selectVehicleReportsSorted);
  return (
    <VehicleIssueReports
      {...handlers}
      issueInitialReports={issues.vehicle_issues_to_inspect}
      issueReportsToResolve={issues.vehicle_issues_to_resolve}
      resolvedIssueReports={issues.vehicle_resolved_issues}
      previousIssueReports={previousReports}
    />
  );
}
