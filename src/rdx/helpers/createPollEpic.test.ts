import {applyMiddleware, legacy_createStore as createStore, type Middleware, type UnknownAction} from 'redux';
import {combineEpics} from 'redux-observable';

import {appConfig} from '../../app/config/appConfig';
import {chargerLocationsAsync, chargerLocationsPollingStart} from '../chargers/actions';
import {chargersEpic} from '../chargers/epics';
import {cityAreaGetListAsyncActions, pollCityAreaStartAction} from '../cityArea/actions';
import {cityAreaEpic} from '../cityArea/epics';
import {getCollectableVehiclesListAsyncAction, pollCollectableVehiclesStartAction} from '../collection/actions';
import {collectionEpic} from '../collection/epics';
import {rootReducer} from '../rootReducer';
import {createEpicMiddleware} from '../store/createEpicMiddleware';
import {getVehicleDetailsAsyncAction, pollVehicleDetailsStartAction} from '../vehicle/details/actions';
import {vehicleDetailsEpic} from '../vehicle/details/epics';
import {makeVehicleHandleForId} from '../vehicle/vehicleHandles';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  [
    'co-workers',
    chargerLocationsAsync,
    chargerLocationsPollingStart(),
    appConfig.chargerLocationsPollingInterval,
    {locations: []},
  ],
  [
    'city areas',
    cityAreaGetListAsyncActions,
    pollCityAreaStartAction(),
    appConfig.cityAreasPollingInterval,
    {areas: []},
  ],
  [
    'vehicles',
    getCollectableVehiclesListAsyncAction,
    pollCollectableVehiclesStartAction({startImmediately: true}),
    appConfig.vehiclesPollingInterval,
    {vehicles: []},
  ],
  [
    'a vehicle',
    getVehicleDetailsAsyncAction,
    pollVehicleDetailsStartAction({initialDelayMs: 0, vehicleHandle: makeVehicleHandleForId(1)}),
    appConfig.vehicleDetailsPollingInterval,
    {vehicle_id: 1},
  ],
])('uses every response of the poll for %s, even if responses take longer than the polling period', async (...row) => {
  const [, {request, success}, start, period, response] = row;
  const call = () => new Promise(resolve => setTimeout(() => resolve(response), 1.2 * period));
  const serverApi = {
    rentalOperationUser: {chargerGetChargerLocations: call},
    rentalCityArea: {chargerCityAreaGetListV2: call},
    rentalOpsSearch: {chargerGetVehiclesByCity: call},
    rentalOrderCharger: {vehicleGetDetailsByIdentifier: call},
  };
  const types: string[] = [];
  const log: Middleware = () => next => action => {
    types.push((action as UnknownAction).type);
    return next(action);
  };
  const epics = createEpicMiddleware({dependencies: {serverApi}} as never);
  const store = createStore(rootReducer, applyMiddleware(log, epics as Middleware));
  epics.run(combineEpics(chargersEpic, cityAreaEpic, collectionEpic, vehicleDetailsEpic) as never);

  store.dispatch(start);
  await jest.advanceTimersByTimeAsync(5.5 * period);
  const expectedTypes = [request.type, success.type];
  expect(types.filter(type => expectedTypes.includes(type))).toEqual([
    ...expectedTypes,
    ...expectedTypes,
    ...expectedTypes,
  ]);
});
