import type {Store} from 'redux';

import type {RentalChargerApiClient} from '../api/RentalChargerApiClient';
import {type PartialFlags, Service} from './FeatureFlags';

export interface AppFlags {
  bugReporter: {is_bug_button_enabled: boolean; is_file_logger_enabled: boolean; service_desk_token: string};
  simplifiedRepairFlow: {enabled: boolean};
  vehicleIssueReports: {enabled: boolean};
  vehicleBeaconSearch: {enabled: boolean};
  areasStatistics: {enabled: boolean};
  passwordReset: {enabled: boolean};
  batteryLidOpenBlockingScreen: {enabled: boolean};
  batteryRepair: {enabled: boolean};
}

const defaultFlags: AppFlags = {
  bugReporter: {is_bug_button_enabled: false, is_file_logger_enabled: false, service_desk_token: ''},
  simplifiedRepairFlow: {enabled: false},
  vehicleIssueReports: {enabled: false},
  vehicleBeaconSearch: {enabled: false},
  areasStatistics: {enabled: false},
  passwordReset: {enabled: true},
  batteryLidOpenBlockingScreen: {enabled: false},
  batteryRepair: {enabled: false},
};

export class FlagsService extends Service<AppFlags> {
  initFlagsService(store: Store, serverApi: RentalChargerApiClient): void {
    const fetchFlags = (event_key: string) => () =>
      serverApi.rentalOperationUser.targetGetRentalChargerAppParameters({event_key}) as Promise<{
        parameters: PartialFlags<AppFlags>;
      }>;
    this.init({
      store,
      apiClient: {
        flags: {
          fetchAuthFlags: fetchFlags('charger_flags_with_auth'),
          fetchNoAuthFlags: fetchFlags('charger_flags_without_auth'),
        },
      },
    });
  }
}

export const flagsService = new FlagsService(defaultFlags);

export const {FlagsProvider, flagsReducer, selectFeatureFlags} = FlagsService.getStoreBindings(flagsService);
