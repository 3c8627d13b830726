import sortBy from 'lodash/sortBy';
import uniqBy from 'lodash/uniqBy';

import type {VehicleTask} from '../../gen/didodoVazaz/records/VehicleTask';
import {actionsConfig, type VehicleTaskAction, type VehicleTaskActionProps} from './actionsConfig';

type SharedTaskActionProps = Omit<VehicleTaskActionProps, 'vehicleTask'>;

export const getActionFromVehicleTask = ({
  vehicleTask,
  actionProps,
}: {
  vehicleTask: VehicleTask;
  actionProps: SharedTaskActionProps;
}) => actionsConfig[vehicleTask.task_type]?.({...actionProps, vehicleTask});

export function getActionsFromVehicleTasks({
  vehicleTasks,
  actionProps,
}: {
  vehicleTasks: readonly VehicleTask[];
  actionProps: SharedTaskActionProps;
}): VehicleTaskAction[] {
  const actions = vehicleTasks
    .map(vehicleTask => getActionFromVehicleTask({vehicleTask, actionProps}))
    .filter(action => action !== undefined);
  return sortBy(uniqBy(actions, 'nameIntlId'), 'order');
}
