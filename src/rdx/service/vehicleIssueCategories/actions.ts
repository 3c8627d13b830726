import type {VehicleIssueCategory} from '../../../gen/didodoVazaz/records/VehicleIssueCategory';
import {createAction, createAsyncAction} from '../../helpers/actions';

export interface VehicleIssueCategoriesRequest {
  vehicle_uuid: string;
  /** Shows no loading, and its failure is not told. */
  inBackground?: boolean;
}

/** Asks for the catalogue of a vehicle, which is loaded only when it is not there or `refresh` is set. */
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
