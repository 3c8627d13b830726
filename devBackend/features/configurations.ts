import {z} from 'zod';

import type {ChargerConfiguration} from '../../src/gen/didodoVazaz/records/ChargerConfiguration';
import type {ChargerSearchConfiguration} from '../../src/gen/didodoVazaz/records/ChargerSearchConfiguration';
import type {TasksNavigationConfiguration} from '../../src/gen/didodoVazaz/records/TasksNavigationConfiguration';
import {endpoints as operationUser} from '../../src/gen/didodoVazaz/rentalOperationUser/endpoints';
import {endpoints as navigation} from '../../src/gen/didodoVazaz/rentalOpsNavigation/endpoints';
import {endpoints as search} from '../../src/gen/didodoVazaz/rentalOpsSearch/endpoints';
import {chargerEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/chargerEndpoints';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {findCity} from '../findCity';
import {seededCities} from './cities';
import {findRunningNavigation} from './navigations';

export interface CityConfiguration {
  charger: ChargerConfiguration;
  search: ChargerSearchConfiguration;
  tasks_navigation: TasksNavigationConfiguration;
}

const defaultConfiguration: CityConfiguration = {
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
  seed: () => ({
    configurations: Object.fromEntries(seededCities.map(({id}) => [id, structuredClone(defaultConfiguration)])),
    user_devices: {},
  }),
  dataSets: {
    'all-features': state => {
      for (const {search: found, tasks_navigation} of Object.values(state.configurations)) {
        found.is_cra_clusterization_enabled = true;
        tasks_navigation.enabled = true;
      }
    },
  },
  handlers: [
    createEndpointHandler(chargerEndpoints.chargerConfiguration, {
      handle: ({state, query}) => state.configurations[findCity(state, query).id]!.charger,
    }),
    createEndpointHandler(search.chargerSearchConfiguration, {
      handle: ({state, query}) => state.configurations[findCity(state, query).id]!.search,
    }),
    createEndpointHandler(navigation.chargerNavigationConfiguration, {
      handle: ({state, query, user}) => ({
        active_navigation_id: findRunningNavigation(state, user)?.id,
        ...state.configurations[findCity(state, query).id]!.tasks_navigation,
      }),
    }),
    createEndpointHandler(operationUser.chargerStoreUserDevice, {
      body: z.record(z.string(), z.unknown()),
      handle: ({state, user, body}) => {
        state.user_devices[user.id] = body;
      },
    }),
  ],
};
