import type {VehicleIssueCategory} from '../../../gen/didodoVazaz/records/VehicleIssueCategory';
import {createAction, createAsyncAction} from '../../helpers/actions';

/** Asks for the catalogue of a vehicle, which is loaded only when it is not there or `refresh` is set. */
export const loadVehicleIssueCategoriesWithSubcategoriesAction = createAction<{
  vehicle_uuid: string;
  refresh?: boolean;
}>('@vehicleIssueCategoriesWithSubcategories/LOAD_CATEGORIES');

export const loadVehicleIssueCategoriesWithSubcategoriesAsyncAction = createAsyncAction<
  {vehicle_uuid: string},
  {categories: VehicleIssueCategory[]}
>('@vehicleIssueCategoriesWithSubcategories/LOAD_CATEGORIES_REQUEST');

export const dismissLoadVehicleIssueCategoriesWithSubcategoriesErrorAction = createAction(
  '@vehicleIssueCategoriesWithSubcategories/DISMISS_LOAD_CATEGORIES_ERROR',
);
