import {StyleSheet, View} from 'react-native';

import type {InspectedIssue} from '../../gen/didodoVazaz/records/VehicleIssueReportViews';
import {CheckBox, Text} from '../../uikit';
import {RemoveButton} from '../buttons/RemoveButton';
import {Tag} from '../rows/Tag';

export interface InspectedIssueHandlers {
  /** If set, each issue has a check box to mark it as resolved. */
  onResolvePress?: (issue: InspectedIssue) => void;
  /** If set, each unresolved issue has a button to remove it. */
  onRemovePress?: (issue: InspectedIssue) => void;
}

interface VehicleIssueInspectedReportItemProps extends InspectedIssueHandlers {
  item: InspectedIssue;
  isResolved: boolean;
}

export function VehicleIssueInspectedReportItem({
  item,
  isResolved,
  onResolvePress,
  onRemovePress,
}: VehicleIssueInspectedReportItemProps) {
  const ids = $tid.components.ReportsListItem;
  return (
    <View style={styles.row} testID={ids.root}>
      {onResolvePress && (
        <CheckBox
          value={isResolved}
          disabled={isResolved}
          onValueChange={() => onResolvePress(item)}
          aria-label={item.vehicle_issue_subcategory_name}
          testID={ids.checkbox}
        />
      )}
      <View style={styles.texts}>
        <Text type="BodyMRegular" style={isResolved && styles.resolved}>
          {item.vehicle_issue_subcategory_name}
        </Text>
        {!!item.vehicle_issue_type_name && <Tag label={item.vehicle_issue_type_name} />}
      </View>
      {onRemovePress && !isResolved && <RemoveButton onPress={() => onRemovePress(item)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12},
  texts: {flex: 1, gap: 4},
  resolved: {textDecorationLine: 'line-through'},
});
