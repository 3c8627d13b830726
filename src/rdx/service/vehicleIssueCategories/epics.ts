import {combineEpics} from 'redux-observable';
import {filter, map} from 'rxjs';

import {type AppEpic, createRequestEpic, ofAction} from '../../helpers/epics';
import type {RootState} from '../../rootState';
import {
  loadVehicleIssueCategoriesWithSubcategoriesAction,
  loadVehicleIssueCategoriesWithSubcategoriesAsyncAction,
} from './actions';
import {
  selectHasVehicleIssueCategoriesRequestFailed,
  selectVehicleIssueCategoriesWithSubcategoriesList,
  selectVehicleIssueCategoriesWithSubcategoriesLoadPayload,
} from './selectors';

const areIssueCategoriesLoaded = (state: RootState, uuid: string) =>
  Boolean(selectVehicleIssueCategoriesWithSubcategoriesList(state)?.length) &&
  selectVehicleIssueCategoriesWithSubcategoriesLoadPayload(state)?.vehicle_uuid === uuid &&
  !selectHasVehicleIssueCategoriesRequestFailed(state);

const initGetVehicleIssueCategoriesWithSubcategoriesEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(loadVehicleIssueCategoriesWithSubcategoriesAction),
    filter(({payload: {vehicle_uuid, refresh}}) => refresh || !areIssueCategoriesLoaded(state$.value, vehicle_uuid)),
    map(({payload: {refresh: _, ...request}}) =>
      loadVehicleIssueCategoriesWithSubcategoriesAsyncAction.request(request),
    ),
  );

const getVehicleIssueCategoriesWithSubcategoriesEpic = createRequestEpic(
  loadVehicleIssueCategoriesWithSubcategoriesAsyncAction,
  ({vehicle_uuid}, {serverApi}) =>
    serverApi.rentalOrderCharger.vehicleGetVehicleIssueCategoriesAndSubcategories({vehicle_uuid}),
);

export const vehicleIssueCategoriesWithSubcategoriesEpic = combineEpics(
  initGetVehicleIssueCategoriesWithSubcategoriesEpic,
  getVehicleIssueCategoriesWithSubcategoriesEpic,
);
