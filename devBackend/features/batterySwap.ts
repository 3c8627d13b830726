import {randomUUID} from 'node:crypto';

import {z} from 'zod';

import {BatterySwapNotificationType} from '../../src/gen/didodoVazaz/enums/BatterySwapNotificationType';
import {VehicleTaskState} from '../../src/gen/didodoVazaz/enums/VehicleTaskState';
import {VehicleTaskType} from '../../src/gen/didodoVazaz/enums/VehicleTaskType';
import {vehicleEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/vehicleEndpoints';
import {throwApiError} from '../apiError';
import type {DevState} from '../devState';
import {type BackendFeature, createEndpointHandler} from '../feature';
import type {BatteryCompartmentSimulationOptions, StoredVehicle} from '../vehicles/StoredVehicle';
import {hasUnstartedTask, updateOpenTasks} from '../vehicleTasks';
import {seededUsers} from './users';
import {findVehicleByUuid} from './vehicles';

export interface BatterySwapSession {
  batteries_left: number;
  is_expired: boolean;
}

const defaultCompartmentSimulationOptions: BatteryCompartmentSimulationOptions = {
  should_block_screen: true,
  should_block_screen_immediately: false,
  check_block_timeout: 60,
  report_issue_timeout: 60,
  opens_after_seconds: 1,
  closes_after_seconds: 30,
};

const body = z.object({vehicle_uuid: z.string()});

const {BATTERY_SWAP} = VehicleTaskType;
const {OPENED, IN_PROGRESS, CLOSED} = VehicleTaskState;

export const batterySwap: BackendFeature = {
  seed: () => ({
    battery_swap_sessions: Object.fromEntries(seededUsers.map(({id}) => [id, {batteries_left: 20, is_expired: false}])),
  }),
  completeRecord: {
    vehicles: (_id, given) =>
      'is_battery_compartment_open' in given ? {battery_compartment_run: null, ...given} : given,
  },
  handlers: [
    createEndpointHandler(vehicleEndpoints.vehicleOpenBatteryCompartment, {
      body,
      handle: ({state, user, scheduleChange, body: {vehicle_uuid}}) => {
        const vehicle = findVehicleByUuid(state, vehicle_uuid);
        const session = state.battery_swap_sessions[user.id];
        if (!session?.batteries_left) {
          throwApiError(10604, 'CHARGER_DOES_NOT_HAVE_ACTIVE_BATTERY_SWAP_SESSION', {
            title: 'No batteries',
            text: 'Report the batteries that you pick up before you swap one',
          });
        }
        if (session.is_expired) {
          throwApiError(10605, 'CHARGER_BATTERY_SWAP_SESSION_EXPIRED', {
            title: 'Your batteries are overdue',
            text: 'Report their return before you swap another one',
          });
        }
        if (vehicle.safety_check_required) {
          throwApiError(10505, 'SAFETY_CHECK_REQUIRED', {
            title: 'Safety check needed',
            text: 'Check the vehicle before you swap its battery',
          });
        }
        if (!vehicle.iot) throwApiError(400, 'VEHICLE_IOT_DETACHED');

        const {opens_after_seconds, closes_after_seconds, ...opening} = {
          ...defaultCompartmentSimulationOptions,
          ...vehicle.battery_compartment,
        };
        updateOpenTasks({state, user}, vehicle, {[BATTERY_SWAP]: IN_PROGRESS});
        session.batteries_left -= 1;
        const openingId = randomUUID();
        vehicle.battery_compartment_run = openingId;
        const scheduleCompartmentChange = (
          seconds: number,
          change: (moved: StoredVehicle, currentState: DevState) => void,
        ) =>
          scheduleChange(seconds, currentState => {
            const moved = currentState.vehicles[vehicle.vehicle_id];
            if (moved?.battery_compartment_run === openingId) change(moved, currentState);
          });
        if (opens_after_seconds !== null) {
          scheduleCompartmentChange(opens_after_seconds, opened => {
            opened.is_battery_compartment_open = true;
            scheduleCompartmentChange(closes_after_seconds, (closed, currentState) => {
              closed.is_battery_compartment_open = false;
              // If the task is open again, the worker has canceled the swap. The vehicle still has its old battery, so
              // leave its charge and task unchanged.
              if (hasUnstartedTask(closed, BATTERY_SWAP)) return;
              closed.charge = 100;
              updateOpenTasks({state: currentState, user}, closed, {[BATTERY_SWAP]: CLOSED});
            });
          });
        }
        return {
          vehicle_uuid,
          ...opening,
          ...(!session.batteries_left && {
            notification: {
              type: BatterySwapNotificationType.BATTERY_RETURN_REPORT_NOTIFICATION,
              title: 'That was your last battery',
              text: 'Bring the empty batteries back and report their return',
            },
          }),
        };
      },
    }),
    createEndpointHandler(vehicleEndpoints.vehicleFailBatterySwap, {
      body,
      handle: ({state, user, body: {vehicle_uuid}}) => {
        updateOpenTasks({state, user}, findVehicleByUuid(state, vehicle_uuid), {[BATTERY_SWAP]: OPENED});
      },
    }),
  ],
};
