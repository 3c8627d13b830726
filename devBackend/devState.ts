import type {AppVersionState} from '../src/gen/didodoVazaz/enums/AppVersionState';
import type {BatteryReportPair} from '../src/gen/didodoVazaz/records/BatteryReport';
import type {SparePart} from '../src/gen/didodoVazaz/records/SparePart';
import type {StoredBattery} from './batteries/StoredBattery';
import type {AgreementAnswer} from './features/agreements';
import type {BatterySwapSession} from './features/batterySwap';
import type {BluetoothSearchAttempt} from './features/bluetoothSearch';
import type {BugReport} from './features/bugReports';
import type {StoredWorkerLocation} from './features/chargerLocations';
import type {StoredCityArea} from './features/cityAreas';
import type {AppConfiguration} from './features/configurations';
import type {StoredSpot} from './features/deploymentSpots';
import type {StoredDeploySession} from './features/deploySession';
import type {FeatureFlagsByGroup} from './features/flags';
import type {BatterySwapNavigation} from './features/navigations';
import type {StoredSchedule} from './features/responsibilityAreas';
import type {TaskSession} from './features/statistics';
import type {User} from './features/users';
import type {RepairSession} from './repairSessions';
import type {StoredVehicle} from './vehicles/StoredVehicle';

/** The backend's state, kept in memory. Each feature returns the initial value of its fields in `seed`. */
export interface DevState {
  agreement_answers: Record<string, AgreementAnswer>;
  app_version_state: AppVersionState;
  /** Keyed by battery ID. */
  batteries: Record<string, StoredBattery>;
  /** Keyed by part ID. */
  battery_spare_parts: Record<string, SparePart>;
  /** Keyed by the ID of the pickup report. */
  battery_reports: Record<string, BatteryReportPair>;
  /** Charged batteries that each worker carries, keyed by user ID. */
  battery_swap_sessions: Record<string, BatterySwapSession>;
  /** Keyed by vehicle ID. The newest attempt is last. */
  bluetooth_search_attempts: Record<string, BluetoothSearchAttempt[]>;
  /** Keyed by issue ID. */
  bug_reports: Record<string, BugReport>;
  /** Last known position of each worker, keyed by user ID. */
  charger_locations: Record<string, StoredWorkerLocation>;
  /**
   * Keyed by area ID. The ID is the city's ID × 1000 plus a number: 1 to 6 for the areas that drivers are responsible
   * for, 11 to 20 for deployment spots, and 21 or higher for all others.
   */
  city_areas: Record<string, StoredCityArea>;
  configuration: AppConfiguration;
  /** Finished deploy sessions, keyed by ID. */
  deploy_sessions: Record<string, StoredDeploySession>;
  /**
   * Keyed by spot ID, which is also the ID of the spot's area. Tests can leave out fields of a new spot, which then
   * get default values.
   */
  deployment_spots: Record<string, StoredSpot>;
  charger_flags_with_auth: FeatureFlagsByGroup;
  charger_flags_without_auth: FeatureFlagsByGroup;
  /**
   * Keyed by service action ID. Tests can leave out fields of a new session, which then get default values. Handlers
   * must use the functions in `repairSessions.ts` to change sessions.
   */
  repair_sessions: Record<string, RepairSession>;
  /** Battery swap tours, keyed by ID. A tour reveals a few vehicles at a time, and more after each swap. */
  navigations: Record<string, BatterySwapNavigation>;
  /** Keyed by the token in the emailed link. */
  password_reset_requests: Record<string, {charger_id: number; expires_at: string; is_used: boolean}>;
  /** Keyed by schedule ID. */
  responsibility_schedules: Record<string, StoredSchedule>;
  /** Keyed by vehicle model. */
  spare_parts: Record<string, SparePart[]>;
  /**
   * Keyed by task ID. Tests can leave out fields of a new session, which then get default values. Handlers must use
   * `updateOpenTasks` or `setVehicleTasks` to change sessions.
   */
  task_sessions: Record<string, TaskSession>;
  /** Translations that replace those in the app, keyed by locale and message ID. */
  translations: Record<string, Record<string, string>>;
  users: Record<string, User>;
  /** Keyed by refresh token. Revoked tokens are deleted. */
  refresh_tokens: Record<string, {charger_id: number}>;
  /** Keyed by vehicle ID. Tests can leave out fields of a new vehicle, which then get default values. */
  vehicles: Record<string, StoredVehicle>;
  /** These two flags simulate whether the worker's warehouse can put vehicles on hold or in transit. */
  is_on_hold_flow_available: boolean;
  is_transit_flow_available: boolean;
}
