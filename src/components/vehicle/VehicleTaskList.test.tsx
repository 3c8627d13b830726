import {screen} from '@testing-library/react-native';

import {VehicleTaskType} from '../../gen/didodoVazaz/enums/VehicleTaskType';
import type {VehicleTask} from '../../gen/didodoVazaz/records/VehicleTask';
import {renderInApp} from '../../testing/renderInApp';
import {VehicleTaskList} from './VehicleTaskList';

it('removes closed tasks even if the vehicle had two tasks of the same type', () => {
  const {BATTERY_SWAP, COLLECT} = VehicleTaskType;
  const tasks = [BATTERY_SWAP, BATTERY_SWAP, COLLECT].map(task_type => ({task_type}) as VehicleTask);
  const {rerender} = renderInApp(<VehicleTaskList vehicleTasks={tasks} />);
  rerender(<VehicleTaskList vehicleTasks={tasks.slice(2)} />);
  // The queries of `screen` don't find the rows that React has left behind.
  expect(JSON.stringify(screen.toJSON())).not.toContain('Battery swap');
});
