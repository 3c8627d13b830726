import {act} from '@testing-library/react-native';

import type {CollectableVehicle} from '../../../gen/didodoVazaz/records/CollectableVehicle';
import {createDeferred} from '../../../testing/createDeferred';
import {renderHookInApp} from '../../../testing/renderInApp';
import {getVehicleDetailsAsyncAction} from '../../vehicle/details/actions';
import {makeVehicleHandleForId} from '../../vehicle/vehicleHandles';
import {deployVehicleAsyncAction} from '../deployVehicle/actions';
import {getCollectedVehiclesListAsyncAction} from './actions';
import {getCollectedVehicles} from './selectors';

it('does not show a deployed vehicle again when a list arrives that was requested before', async () => {
  const vehicles: CollectableVehicle[] = [{vehicle_id: 11}, {vehicle_id: 12}];
  const response = createDeferred<{vehicles: CollectableVehicle[]}>();
  const {dispatch, store} = renderHookInApp(() => null, {
    actions: [
      getVehicleDetailsAsyncAction.success({
        vehicleHandle: makeVehicleHandleForId(11),
        details: {vehicle_id: 11, uuid: '123-456'} as never,
      }),
      getCollectedVehiclesListAsyncAction.success(vehicles),
    ],
    serverApi: {rentalOrderCharger: {vehicleGetCollectedList: () => response.promise}},
  });
  dispatch(getCollectedVehiclesListAsyncAction.request());
  dispatch(deployVehicleAsyncAction.success({vehicleUuid: '123-456'}));
  await act(async () => response.resolve({vehicles}));
  expect(getCollectedVehicles(store.getState())).toEqual([{vehicle_id: 12}]);
});
