import {ScrollView, StyleSheet, View} from 'react-native';

import type {VehicleIssueToReport} from '../../gen/didodoVazaz/records/VehicleIssueToReport';
import {Colors, Text} from '../../uikit';
import {TouchableArea} from '../buttons/TouchableArea';
import {Placeholder} from '../screen/Placeholder';
import {RefreshControl} from '../screen/RefreshControl';
import {isSameIssue, type SelectedIssue} from './selectedIssues';
import {VehicleIssueIcon} from './VehicleIssueIcon';

type IssuePressHandler = (issue: VehicleIssueToReport, isSelected: boolean) => void;

interface VehicleIssueItemProps {
  issue: VehicleIssueToReport;
  isSelected: boolean;
  disabled: boolean;
  onPress: IssuePressHandler;
}

const VehicleIssueItem = ({issue, isSelected, disabled, onPress}: VehicleIssueItemProps) => (
  <TouchableArea
    accessibilityRole="checkbox"
    aria-checked={isSelected}
    isEnabled={!disabled}
    onPress={() => onPress(issue, isSelected)}
    style={[styles.tile, isSelected && styles.selectedTile]}
  >
    <VehicleIssueIcon issue={issue} />
    <View style={styles.label}>
      <Text type="BodyMRegular" style={styles.labelText}>
        {issue.vehicle_issue_subcategory_name || issue.vehicle_issue_category_name}
      </Text>
    </View>
  </TouchableArea>
);

interface VehicleIssueSelectProps {
  issues: readonly VehicleIssueToReport[];
  selected: readonly SelectedIssue[];
  onIssuePress: IssuePressHandler;
  disabled?: boolean;
  refreshing?: boolean;
  onRefresh?: () => void;
  /** Set this to false if the component is inside a scroll view. */
  scrollEnabled?: boolean;
}

/** Grid of tiles for selecting a vehicle's issues. The parent component stores the selection. */
export function VehicleIssueSelect({
  issues,
  selected,
  onIssuePress,
  disabled = false,
  refreshing = false,
  onRefresh,
  scrollEnabled = true,
}: VehicleIssueSelectProps) {
  const grid =
    issues.length === 0 ? (
      <Placeholder />
    ) : (
      <View style={styles.grid}>
        {issues.map(issue => (
          <View key={`${issue.vehicle_issue_category_id}${issue.vehicle_issue_subcategory_id}`} style={styles.cell}>
            <VehicleIssueItem
              issue={issue}
              isSelected={selected.some(one => isSameIssue(one, issue))}
              disabled={disabled}
              onPress={onIssuePress}
            />
          </View>
        ))}
      </View>
    );
  if (!scrollEnabled) return grid;
  return (
    <ScrollView
      style={styles.list}
      contentContainerStyle={styles.content}
      refreshControl={onRefresh && <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
    >
      {grid}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: {flex: 1},
  content: {flexGrow: 1},
  grid: {flexDirection: 'row', flexWrap: 'wrap', padding: 12},
  cell: {width: '50%', padding: 6},
  tile: {
    flexGrow: 1,
    minHeight: 100,
    borderWidth: 2,
    borderRadius: 16,
    borderColor: Colors.bg.neutralSecondary,
    backgroundColor: Colors.bg.neutralSecondary,
  },
  selectedTile: {borderColor: Colors.bg.actionPrimary, backgroundColor: Colors.bg.actionSecondary},
  label: {minHeight: 60, flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 8},
  labelText: {textAlign: 'center'},
});
