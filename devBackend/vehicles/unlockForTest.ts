import type {DevState} from '../devState';
import type {StoredVehicle} from './StoredVehicle';

const TEST_UNLOCK_SECONDS = 120;

/** Unlocks the vehicle for a test. It locks again automatically when the time is up. */
export function unlockForTest(
  vehicle: StoredVehicle,
  scheduleChange: (seconds: number, change: (state: DevState) => void) => void,
) {
  const until = Math.floor(Date.now() / 1000) + TEST_UNLOCK_SECONDS;
  vehicle.unlocked_for_test_until = until;
  scheduleChange(until - Date.now() / 1000, ({vehicles}) => {
    const tested = vehicles[vehicle.vehicle_id];
    if (tested?.unlocked_for_test_until === until) delete tested.unlocked_for_test_until;
  });
  return {unlocked_for_test_until: until};
}
