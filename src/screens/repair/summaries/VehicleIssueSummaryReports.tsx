import {VehicleIssueInspectedReports} from '../../../components/vehicleIssues/VehicleIssueInspectedReports';
import {VehicleIssueReportsHeader} from '../../../components/vehicleIssues/VehicleIssueReportsHeader';
import type {InspectedIssue} from '../../../gen/didodoVazaz/records/VehicleIssueReportViews';

interface IssueReportsProps {
  issueReports?: readonly InspectedIssue[];
}

const intlIds = $tk.views.RepairCardScreen;
const emptyIssueList: readonly InspectedIssue[] = [];
/** The check boxes are shown only if there is a handler, so pass one that does nothing. */
const doNothing = () => undefined;

interface ReadOnlyIssueSectionProps {
  intlId: string;
  toResolve?: readonly InspectedIssue[];
  resolved?: readonly InspectedIssue[];
}

function ReadOnlyIssueSection({
  intlId,
  toResolve = emptyIssueList,
  resolved = emptyIssueList,
}: ReadOnlyIssueSectionProps) {
  const count = toResolve.length + resolved.length;
  return (
    <>
      <VehicleIssueReportsHeader intlId={intlId} count={count} />
      {count > 0 && (
        <VehicleIssueInspectedReports
          issueReportsToResolve={toResolve}
          resolvedIssueReports={resolved}
          onResolvePress={doNothing}
        />
      )}
    </>
  );
}

export const VehicleIssueResolvedReports = ({issueReports}: IssueReportsProps) => (
  <ReadOnlyIssueSection intlId={intlIds.resolvedIssuesWithCount} resolved={issueReports} />
);

export const VehicleIssueUnresolvedReports = ({issueReports}: IssueReportsProps) => (
  <ReadOnlyIssueSection intlId={intlIds.unresolvedIssuesWithCount} toResolve={issueReports} />
);
