import {VehicleTaskIcon} from '../../components/vehicle/VehicleTaskIcon';
import type {VehicleTaskType} from '../../gen/didodoVazaz/enums/VehicleTaskType';
import {Colors} from '../../uikit';
import {getTaskColor} from './getTaskColor';
import {PieChart} from './PieChart';

interface TaskTypeChartProps {
  type: VehicleTaskType;
  total: number;
  done: number;
}

export const TaskTypeChart = ({type, total, done}: TaskTypeChartProps) => (
  <PieChart total={total} value={done} radius={16} color={getTaskColor(type)} defaultColor={Colors.content.secondary}>
    <VehicleTaskIcon taskType={type} size={16} />
  </PieChart>
);
