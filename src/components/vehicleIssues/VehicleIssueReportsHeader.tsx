import {Text} from '../../uikit';

interface VehicleIssueReportsHeaderProps {
  /** A message that takes a count. */
  intlId: string;
  count: number;
}

export const VehicleIssueReportsHeader = ({intlId, count}: VehicleIssueReportsHeaderProps) => (
  <Text type="HeadingS" intlId={intlId} intlValues={{count}} />
);
