import {StyleSheet, View} from 'react-native';

import {VehicleTaskPriority} from '../../../gen/didodoVazaz/enums/VehicleTaskPriority';
import {Colors} from '../../../uikit';
import type {FilterListProps} from './FilterGroup';
import {FlatListFilter} from './FlatListFilter';

const colorByPriority: Record<string, string> = {
  [VehicleTaskPriority.LOW]: Colors.content.primary,
  [VehicleTaskPriority.NORMAL]: Colors.bg.positivePrimary,
  [VehicleTaskPriority.HIGH]: Colors.yellow700,
  [VehicleTaskPriority.CRITICAL]: Colors.red500,
};

export const TaskPriorityFilter = ({items, ...props}: FilterListProps) => (
  <FlatListFilter
    {...props}
    items={[...items]
      .sort((one, other) => Number(one.id) - Number(other.id))
      .map(({id, name, count = 0, selected}) => ({
        id,
        name: String(count),
        // Tell screen readers the name of the priority, because it's shown only as a color.
        accessibilityLabel: name && `${name}: ${count}`,
        selected,
        icon: <View style={[styles.dot, {backgroundColor: colorByPriority[id]}]} />,
      }))}
  />
);

const styles = StyleSheet.create({dot: {width: 24, height: 24, borderRadius: 12}});
