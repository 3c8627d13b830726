import {createSelector} from 'reselect';

import type {VehicleIssueType} from '../../../gen/didodoVazaz/records/VehicleIssueCategory';
import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const selectCategories = (state: RootState) => state.service.vehicleIssueCategoriesWithSubcategories;

export const selectVehicleIssueCategoriesWithSubcategoriesList = (state: RootState) => selectCategories(state).list;
const selectIsInBackground = (state: RootState) => Boolean(selectCategories(state).requestPayload?.inBackground);
export const selectIsVehicleIssueCategoriesWithSubcategoriesLoading = (state: RootState) =>
  selectCategories(state).requestState === NetworkRequestState.STARTED && !selectIsInBackground(state);
export const selectIsVehicleIssueCategoriesWithSubcategoriesFailed = (state: RootState) =>
  selectCategories(state).requestState === NetworkRequestState.ERROR;
export const selectVehicleIssueCategoriesWithSubcategoriesLoadError = (state: RootState) =>
  selectIsInBackground(state) ? null : selectCategories(state).requestError;
export const selectVehicleIssueCategoriesWithSubcategoriesLoadPayload = (state: RootState) =>
  selectCategories(state).requestPayload;

/** By category and subcategory; only those among whose types a mechanic can choose. */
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
