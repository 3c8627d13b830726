import {useState} from 'react';
import {useIntl} from 'react-intl';
import {ScrollView, StyleSheet} from 'react-native';

import type {IssueToInspect} from '../../gen/didodoVazaz/records/VehicleIssueReportViews';
import {Button} from '../../uikit';
import {formatUserFullName} from '../../utils/formatUserFullName';
import {BottomModal} from '../modals/BottomModal';
import {VehicleIssueReportsDetailsSection} from './VehicleIssueReportsDetailsSection';

interface VehicleIssueReportsDetailsDialogProps {
  issue: IssueToInspect;
  isVisible: boolean;
  onClosePress: () => void;
}

function VehicleIssueReportsDetailsDialog({issue, isVisible, onClosePress}: VehicleIssueReportsDetailsDialogProps) {
  const {formatMessage} = useIntl();
  const details = (issue.reporters ?? []).map(({id, first_name, last_name, timestamp, notes}) => ({
    key: `${id} ${timestamp}`,
    reportType: formatMessage({id: $tk.views.ResolveVehicleIssueDetails.reportType.internal_report}),
    reporterName: formatUserFullName({first_name, last_name, id}, formatMessage),
    timestamp,
    comment: notes ?? undefined,
  }));
  return (
    <BottomModal isVisible={isVisible} titleText={issue.vehicle_issue_category_name} onClosePress={onClosePress}>
      <ScrollView style={styles.reporters}>
        <VehicleIssueReportsDetailsSection details={details} />
      </ScrollView>
      <Button type="Secondary" intlId={$tk.actions.ok} onPress={onClosePress} />
    </BottomModal>
  );
}

/**
 * Returns a dialog that shows who reported an issue, and the `action` that opens it. Render `dialog` next to the scroll
 * view instead of inside it. Otherwise, the dialog would only cover the scroll view's content.
 */
export function useShowVehicleIssueReportsDetails() {
  const [issue, setIssue] = useState<IssueToInspect>();
  return {
    dialog: issue && (
      <VehicleIssueReportsDetailsDialog issue={issue} isVisible onClosePress={() => setIssue(undefined)} />
    ),
    action: setIssue as (issue: IssueToInspect) => void,
  };
}

const styles = StyleSheet.create({reporters: {flexGrow: 0, flexShrink: 1}});
