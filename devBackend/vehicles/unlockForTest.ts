import {getNowInSeconds} from '../getNowInSeconds';
import type {StoredVehicle} from './StoredVehicle';

const TEST_UNLOCK_SECONDS = 120;

/** Unlocks the vehicle for a test. It counts as locked again when the time is up. */
export function unlockForTest(vehicle: StoredVehicle) {
  const unlocked_for_test_until = getNowInSeconds() + TEST_UNLOCK_SECONDS;
  vehicle.unlocked_for_test_until = unlocked_for_test_until;
  return {unlocked_for_test_until};
}
