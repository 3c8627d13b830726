import {endpoints} from '../../src/gen/didodoVazaz/rentalOperationUser/endpoints';
import {type BackendFeature, createPublicEndpointHandler} from '../feature';

export type FeatureFlagsByGroup = Record<string, Record<string, boolean | string>>;

export const flags: BackendFeature = {
  seed: () => ({
    charger_flags_without_auth: {passwordReset: {enabled: true}},
    charger_flags_with_auth: {
      bugReporter: {is_bug_button_enabled: false, is_file_logger_enabled: false, service_desk_token: 'desk-1'},
      simplifiedRepairFlow: {enabled: false},
      vehicleIssueReports: {enabled: false},
      vehicleBeaconSearch: {enabled: true},
      areasStatistics: {enabled: false},
      batteryLidOpenBlockingScreen: {enabled: false},
      batteryRepair: {enabled: false},
    },
  }),
  dataSets: {
    'all-features': state => {
      const entries = Object.entries(state.charger_flags_with_auth).map(([group, flagSet]) => [
        group,
        Object.fromEntries(Object.entries(flagSet).map(([key, value]) => [key, value === false ? true : value])),
      ]);
      state.charger_flags_with_auth = Object.fromEntries(entries);
    },
  },
  handlers: [
    createPublicEndpointHandler(endpoints.targetGetRentalChargerAppParameters, {
      handle: ({state, query: {event_key}}) => ({
        parameters:
          event_key === 'charger_flags_with_auth' || event_key === 'charger_flags_without_auth' ? state[event_key] : {},
      }),
    }),
  ],
};
