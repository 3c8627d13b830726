import {Text} from '../../uikit';

interface VehicleIssueReportsHeaderProps {
  /** ID of a message with the placeholder `{count}`. */
  intlId: string;
  count: number;
}

export const VehicleIssueReportsHeader = ({intlId, count}: VehicleIssueReportsHeaderProps) => (
  <Text type="HeadingS" intlId={intlId} intlValues={{count}} />
);
