import {z} from 'zod';

import type {ChargerConfiguration} from '../../src/gen/didodoVazaz/records/ChargerConfiguration';
import type {ChargerSearchConfiguration} from '../../src/gen/didodoVazaz/records/ChargerSearchConfiguration';
import type {TasksNavigationConfiguration} from '../../src/gen/didodoVazaz/records/TasksNavigationConfiguration';
import {endpoints as operationUser} from '../../src/gen/didodoVazaz/rentalOperationUser/endpoints';
import {endpoints as navigation} from '../../src/gen/didodoVazaz/rentalOpsNavigation/endpoints';
import {endpoints as search} from '../../src/gen/didodoVazaz/rentalOpsSearch/endpoints';
import {chargerEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/chargerEndpoints';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {findRunningNavigation} from './navigations';

export interface AppConfiguration {
  charger: ChargerConfiguration;
  search: ChargerSearchConfiguration;
  tasks_navigation: TasksNavigationConfiguration;
}

const defaultConfiguration: AppConfiguration = {
  charger: {
    safety_check_timeout: 5,
    statistics_enabled: true,
    task_age_filter_options: [3600, 14400, 86400],
    bluetooth_enabled: true,
    bluetooth_scan_max_distance_in_meters: 20,
    rebalance_in_deployment_only: false,
  },
  search: {vehicles_polling_interval_s: 10, is_cra_clusterization_enabled: false},
  tasks_navigation: {enabled: false, client_navigation_polling_interval_seconds: 10},
};

export const configurations: BackendFeature = {
  seed: () => ({configuration: defaultConfiguration}),
  dataSets: {
    'all-features': ({configuration}) => {
      configuration.search.is_cra_clusterization_enabled = true;
      configuration.tasks_navigation.enabled = true;
    },
  },
  handlers: [
    createEndpointHandler(chargerEndpoints.chargerConfiguration, {
      handle: ({state}) => state.configuration.charger,
    }),
    createEndpointHandler(search.chargerSearchConfiguration, {
      handle: ({state}) => state.configuration.search,
    }),
    createEndpointHandler(navigation.chargerNavigationConfiguration, {
      handle: ({state, user}) => ({
        active_navigation_id: findRunningNavigation(state, user)?.id,
        ...state.configuration.tasks_navigation,
      }),
    }),
    createEndpointHandler(operationUser.chargerStoreUserDevice, {
      body: z.record(z.string(), z.unknown()),
      handle: () => undefined,
    }),
  ],
};
