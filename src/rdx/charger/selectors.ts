import {type AppFlags, selectFeatureFlags} from '../flags/flagsService';
import {NetworkRequestState} from '../helpers/requestState';
import type {RootState} from '../rootState';

const secondsToMs = (seconds: number | null | undefined) => (seconds ?? 0) * 1000;

export const selectChargerConfiguration = (state: RootState) => state.charger.configuration.data ?? null;
export const selectIsChargerConfigurationRequested = ({charger}: RootState) =>
  charger.configuration.requestState !== NetworkRequestState.NOT_REQUESTED;
/** True while the configuration is loading for the first time. Features that depend on it have to wait. */
export const selectIsLoadingInitialChargerConfiguration = ({charger: {configuration}}: RootState) =>
  !configuration.data && configuration.requestState === NetworkRequestState.STARTED;
export const selectSafetyCheckTimeoutMs = (state: RootState) =>
  secondsToMs(selectChargerConfiguration(state)?.safety_check_timeout);
export const selectIsStatisticsEnabled = (state: RootState) =>
  Boolean(selectChargerConfiguration(state)?.statistics_enabled);
export const selectTaskAgeFilterOptions = (state: RootState) =>
  selectChargerConfiguration(state)?.task_age_filter_options;
export const selectBluetoothScanMaxDistanceInMeters = (state: RootState) =>
  selectChargerConfiguration(state)?.bluetooth_scan_max_distance_in_meters ?? 0;

export function selectIsCityBluetoothEnabled(state: RootState): boolean {
  const configuration = selectChargerConfiguration(state);
  return configuration !== null && (configuration.bluetooth_enabled ?? true);
}

export const selectSearchConfiguration = (state: RootState) => state.charger.searchConfiguration.data;
export const selectVehiclesPollingInterval = (state: RootState) =>
  secondsToMs(selectSearchConfiguration(state)?.vehicles_polling_interval_s);
export const selectIsClusterizationEnabled = (state: RootState) =>
  Boolean(selectSearchConfiguration(state)?.is_cra_clusterization_enabled);

export const selectTasksNavigationConfig = (state: RootState) => state.charger.taskNavigationConfiguration.data ?? null;
export const selectIsTasksNavigationEnabled = (state: RootState) =>
  selectTasksNavigationConfig(state)?.enabled === true;

export const selectIsBugButtonEnabled = (state: RootState) =>
  Boolean(selectFeatureFlags(state).bugReporter.is_bug_button_enabled);

type OverridableFlagGroup = Exclude<keyof AppFlags, 'bugReporter'>;

/**
 * On the test stage, workers can override feature flags on their device. The override takes precedence over the
 * server's flag.
 */
const isEnabled = (state: RootState, group: OverridableFlagGroup, flag = selectFeatureFlags(state)[group].enabled) =>
  state.charger.featureFlagsOverride[group]?.enabled ?? Boolean(flag);

export const selectIsPasswordResetEnabled = (state: RootState) => isEnabled(state, 'passwordReset');
export const selectIsAreasStatisticsEnabled = (state: RootState) => isEnabled(state, 'areasStatistics');
export const selectIsBatteryRepairEnabled = (state: RootState) => isEnabled(state, 'batteryRepair');
export const selectIsVehicleBeaconSearchEnabled = (state: RootState) =>
  isEnabled(
    state,
    'vehicleBeaconSearch',
    selectIsCityBluetoothEnabled(state) && selectFeatureFlags(state).vehicleBeaconSearch.enabled,
  );
