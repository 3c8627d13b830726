import {defineEndpoint} from '../endpoint';
import type {VehicleType} from '../enums/VehicleType';
import type {CityArea} from '../records/CityArea';

export const endpoints = {
  chargerCityAreaGetList: defineEndpoint('POST', '/charger/cityArea/getList', 'JWT'),
  chargerCityAreaGetListV2: defineEndpoint<{
    body: {filters?: {ids?: number[]; vehicle_types?: VehicleType[]}};
    reply: {areas: CityArea[]};
  }>('POST', '/charger/cityArea/getList/v2', 'JWT', 'body'),
};
