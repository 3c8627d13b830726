import type {VehicleIssueCategory} from '../../../gen/didodoVazaz/records/VehicleIssueCategory';
import {createAction, createAsyncAction} from '../../helpers/actions';

export interface VehicleIssueCategoriesRequest {
  vehicle_uuid: string;
  /** True to load without showing a loading state or an error. */
  inBackground?: boolean;
}

/** Loads the issue categories of a vehicle if they haven't been loaded yet or `refresh` is set. */
export const loadVehicleIssueCategoriesWithSubcategoriesAction = createAction<
  VehicleIssueCategoriesRequest & {refresh?: boolean}
>('@vehicleIssueCategoriesWithSubcategories/LOAD_CATEGORIES');

export const loadVehicleIssueCategoriesWithSubcategoriesAsyncAction = createAsyncAction<
  VehicleIssueCategoriesRequest,
  {categories: VehicleIssueCategory[]}
>('@vehicleIssueCategoriesWithSubcategories/LOAD_CATEGORIES_REQUEST');

export const dismissLoadVehicleIssueCategoriesWithSubcategoriesErrorAction = createAction(
  '@vehicleIssueCategoriesWithSubcategories/DISMISS_LOAD_CATEGORIES_ERROR',
);
