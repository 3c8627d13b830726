import {defineEndpoint} from '../endpoint';
import type {ChargerSearchConfiguration} from '../records/ChargerSearchConfiguration';
import type {ChargerVehicleFilter} from '../records/ChargerVehicleFilter';
import type {FilterValues} from '../records/FilterValues';
import type {VehiclesByCity} from '../records/VehiclesByCity';

export const endpoints = {
  chargerGetServerUrl: defineEndpoint('GET', '/charger/getServerUrl', 'JWT'),
  chargerGetVehiclesByCity: defineEndpoint<{
    body: {request_cluster_info: boolean; filter_values_v2: FilterValues};
    reply: VehiclesByCity;
  }>('POST', '/charger/getVehiclesByCity', 'JWT', 'body'),
  chargerGetVehiclesFilters: defineEndpoint<{
    body: {filter_values: FilterValues};
    reply: {filters?: ChargerVehicleFilter[]};
  }>('POST', '/charger/getVehiclesFilters', 'JWT', 'body'),
  chargerSearchConfiguration: defineEndpoint<{reply: ChargerSearchConfiguration}>(
    'GET',
    '/charger/search/configuration',
    'JWT',
  ),
};
