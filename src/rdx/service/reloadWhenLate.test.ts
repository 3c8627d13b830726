import {act} from '@testing-library/react-native';

import {renderHookInApp} from '../../testing/renderInApp';
import {setFocusedVehicleAction} from '../helpers/focusedVehicle';
import {getVehicleDetailsAsyncAction} from '../vehicle/details/actions';
import {replaceLicensePlateAsyncAction, resetReplaceLicensePlateStateAction} from './licensePlate/actions';
import {sparePartsActions} from './spareParts/actions';
import {fetchVehicleTriageOpenAction, resetVehicleTriageStateAction, startVehicleTriageAction} from './triage/actions';
import {vehicleStateAsyncActions} from './vehicleAndReports/actions';

const vehicle_uuid = 'A';
const {logMissingSparePart, clearState} = sparePartsActions;

describe.each([
  ['missing parts', logMissingSparePart.request({vehicle_uuid, items: []}), clearState, vehicleStateAsyncActions],
  [
    'the difficulty',
    startVehicleTriageAction.request({vehicle_uuid, triage_complexity: 'easy'}),
    resetVehicleTriageStateAction,
    fetchVehicleTriageOpenAction,
  ],
  [
    'a licence plate',
    replaceLicensePlateAsyncAction.request({vehicle_uuid, licence_plate: 'NEW'}),
    resetReplaceLicensePlateStateAction,
    getVehicleDetailsAsyncAction,
  ],
])('a late success of %s', (_name, request, clear, {request: reload}) => {
  it.each([
    ['loads the card of its vehicle again', vehicle_uuid, 1],
    ['leaves the card of another alone', 'B', 0],
  ])('%s', async (_does, focusedVehicle, reloads) => {
    const deed = async () => ({});
    const {dispatch, dispatched} = renderHookInApp(() => null, {
      serverApi: {
        rentalOrderCharger: {
          serviceMissingSparePartReportLog: deed,
          serviceTriageStart: deed as never,
          serviceReplaceLicencePlate: deed,
        },
      },
    });
    await act(async () => [request, clear(), setFocusedVehicleAction(focusedVehicle)].forEach(dispatch));
    expect(dispatched.filter(({type}) => type === reload.type)).toHaveLength(reloads);
  });
});
