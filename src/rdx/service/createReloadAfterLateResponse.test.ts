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
  [
    'logging missing parts',
    logMissingSparePart.request({vehicle_uuid, items: []}),
    clearState,
    vehicleStateAsyncActions,
  ],
  [
    'starting a triage',
    startVehicleTriageAction.request({vehicle_uuid, triage_complexity: 'easy'}),
    resetVehicleTriageStateAction,
    fetchVehicleTriageOpenAction,
  ],
  [
    'replacing a license plate',
    replaceLicensePlateAsyncAction.request({vehicle_uuid, licence_plate: 'NEW'}),
    resetReplaceLicensePlateStateAction,
    getVehicleDetailsAsyncAction,
  ],
])('when %s succeeds late', (_name, request, clear, {request: reload}) => {
  it.each([
    ['reloads the card of the same vehicle', vehicle_uuid, 1],
    ['does not reload the card of another vehicle', 'B', 0],
  ])('%s', async (_does, focusedVehicle, reloads) => {
    const succeed = async () => ({});
    const {dispatch, dispatched} = renderHookInApp(() => null, {
      serverApi: {
        rentalOrderCharger: {
          serviceMissingSparePartReportLog: succeed,
          serviceTriageStart: succeed as never,
          serviceReplaceLicencePlate: succeed,
        },
      },
    });
    await act(async () => [request, clear(), setFocusedVehicleAction(focusedVehicle)].forEach(dispatch));
    expect(dispatched.filter(({type}) => type === reload.type)).toHaveLength(reloads);
  });
});
