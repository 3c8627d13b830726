import isEmpty from 'lodash/isEmpty';
import keyBy from 'lodash/keyBy';
import mapValues from 'lodash/mapValues';
import omitBy from 'lodash/omitBy';
import {createSelector} from 'reselect';

import type {VehicleIssueCategory, VehicleIssueType} from '../../../gen/didodoVazaz/records/VehicleIssueCategory';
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

type IssueTypesBySubcategory = Partial<Record<string, VehicleIssueType[]>>;

const getIssueTypesBySubcategory = ({subcategories}: VehicleIssueCategory): IssueTypesBySubcategory =>
  Object.fromEntries(subcategories.flatMap(({id, issue_types}) => (issue_types ? [[id, issue_types]] : [])));

/** Keyed by category ID. Omits categories and subcategories without issue types. */
export type VehicleIssueTypesMap = Partial<Record<string, IssueTypesBySubcategory>>;

export const selectVehicleIssueTypesMap = createSelector(
  [selectVehicleIssueCategoriesWithSubcategoriesList],
  (categories): VehicleIssueTypesMap => omitBy(mapValues(keyBy(categories, 'id'), getIssueTypesBySubcategory), isEmpty),
);
