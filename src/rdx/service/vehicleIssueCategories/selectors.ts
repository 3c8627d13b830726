import {createSelector} from 'reselect';

import type {VehicleIssueType} from '../../../gen/didodoVazaz/records/VehicleIssueCategory';
import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const selectIssueCategoriesSlice = (state: RootState) => state.service.vehicleIssueCategoriesWithSubcategories;

export const selectVehicleIssueCategoriesWithSubcategoriesList = (state: RootState) =>
  selectIssueCategoriesSlice(state).list;
const selectIsIssueCategoriesRequestInBackground = (state: RootState) =>
  Boolean(selectIssueCategoriesSlice(state).requestPayload?.inBackground);
export const selectIsVehicleIssueCategoriesWithSubcategoriesLoading = (state: RootState) =>
  selectIssueCategoriesSlice(state).requestState === NetworkRequestState.STARTED &&
  !selectIsIssueCategoriesRequestInBackground(state);
export const selectHasVehicleIssueCategoriesRequestFailed = (state: RootState) =>
  selectIssueCategoriesSlice(state).requestState === NetworkRequestState.ERROR;
export const selectVehicleIssueCategoriesWithSubcategoriesLoadError = (state: RootState) =>
  selectIsIssueCategoriesRequestInBackground(state) ? null : selectIssueCategoriesSlice(state).requestError;
export const selectVehicleIssueCategoriesWithSubcategoriesLoadPayload = (state: RootState) =>
  selectIssueCategoriesSlice(state).requestPayload;

/** Issue types, keyed by category ID and then by subcategory ID. Omits subcategories without issue types. */
export type VehicleIssueTypesMap = Partial<Record<string, Partial<Record<string, VehicleIssueType[]>>>>;

export const selectVehicleIssueTypesMap = createSelector(
  [selectVehicleIssueCategoriesWithSubcategoriesList],
  (categories): VehicleIssueTypesMap =>
    Object.fromEntries(
      (categories ?? [])
        .map(({id, subcategories}) => [
          id,
          Object.fromEntries(subcategories.flatMap(({id: key, issue_types: types}) => (types ? [[key, types]] : []))),
        ])
        .filter(([, types]) => Object.keys(types!).length > 0),
    ),
);
