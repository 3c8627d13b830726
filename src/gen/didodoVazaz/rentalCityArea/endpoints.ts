import {endpoint} from '../endpoint';
import type {VehicleType} from '../enums/VehicleType';

export const endpoints = {
  chargerCityAreaGetList: endpoint('POST', '/charger/cityArea/getList', 'JWT'),
  chargerCityAreaGetListV2: endpoint<{
    body: {filters?: {ids?: number[]; vehicle_types?: VehicleType[]}};
  }>('POST', '/charger/cityArea/getList/v2', 'JWT', 'body'),
};
