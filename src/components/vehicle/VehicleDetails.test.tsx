import {fireEvent, screen, within} from '@testing-library/react-native';

import type {CollectableVehicle} from '../../gen/didodoVazaz/records/CollectableVehicle';
import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import {getCollectableVehiclesListAsyncAction} from '../../rdx/collection/actions';
import {overrideSensorPositionAction} from '../../rdx/position/actions';
import {setSelectedVehicleAction} from '../../rdx/vehicle/actions';
import {
  getVehicleDetailsAction,
  getVehicleDetailsAsyncAction,
  pollVehicleDetailsStartAction,
  pollVehiclesDetailsStopAction,
} from '../../rdx/vehicle/details/actions';
import {makeVehicleHandleForId, makeVehicleHandleForUuid} from '../../rdx/vehicle/vehicleHandles';
import {renderInApp} from '../../testing/renderInApp';
import {SnackBarContext} from '../notices/SnackBarContext';
import {VehicleDetails} from './VehicleDetails';

jest.mock('@gorhom/bottom-sheet', () => require('@gorhom/bottom-sheet/mock'));

const vehicleHandle = makeVehicleHandleForId(11);
const {request, success, failure} = getVehicleDetailsAsyncAction;
const details = {
  vehicle_id: 11,
  name: 'V1',
  vehicle_type: 'scooter',
  vehicle_model: 'x9',
  state: 'operational',
  in_state_since_ts: 1,
  charge: 42,
  features: [],
  iot_errors: [12],
  last_finished_safety_check_time: Math.floor(Date.now() / 1000) - 7300,
  safety_check_interval_hours: 5,
} as unknown as VehicleDetailsRecord;

const neverRespond = () => new Promise<never>(() => undefined);
const unresponsiveServerOperations = {
  vehicleGetDetailsByIdentifier: neverRespond,
  vehicleUnlockForTest: neverRespond,
  vehicleLockAfterTest: neverRespond,
  serviceUnlockForTest: neverRespond,
  serviceLockAfterTest: neverRespond,
};

function renderVehicleCards(count = 1) {
  const card = (vehicleId: number | null) => (
    <SnackBarContext value={{showSnackBar: jest.fn(), hideSnackBar: jest.fn()}}>
      {Array.from({length: count}, (_, index) => (
        <VehicleDetails key={index} vehicleId={vehicleId} isBottomSheetScrollable={false} />
      ))}
    </SnackBarContext>
  );
  const {rerender, dispatched, dispatch} = renderInApp(card(11), {
    actions: [setSelectedVehicleAction(11), overrideSensorPositionAction({latitude: 54.6872, longitude: 25.2797})],
    serverApi: {rentalOrderCharger: unresponsiveServerOperations},
  });
  return {
    /**
     * Returns the vehicle details actions dispatched since the last call. Leaves out `getVehicleDetailsAction`, which
     * only triggers the others.
     */
    takeDetailsActions: () =>
      dispatched
        .splice(0)
        .filter(action => action.type.startsWith('@vehicleDetails/') && !getVehicleDetailsAction.match(action)),
    show: (id: number | null) => rerender(card(id)),
    dispatch,
    dispatched,
  };
}

it('loads the vehicle and polls for updates while it is shown', () => {
  const {takeDetailsActions, show, dispatch} = renderVehicleCards();
  expect(takeDetailsActions()).toEqual([request({vehicleHandle, isVehicleStateRequired: true})]);
  expect(screen.getByText('Getting vehicle details')).toBeTruthy();

  dispatch(success({vehicleHandle, details}));
  expect(screen.getByTestId($tid.components.VehicleDetailsView.uuidTitle)).toHaveTextContent('V1');
  ['42%', 'Operational', 'Error: E12', '2 hours ago', 'Next in 2 hours', 'x9'].forEach(text => screen.getByText(text));
  expect(takeDetailsActions().at(-1)).toEqual(pollVehicleDetailsStartAction());

  // A failed background refresh doesn't change the card.
  dispatch(failure({vehicleHandle, error: new Error('NO'), inBackground: true}));
  screen.getByText('42%');

  show(null);
  expect(takeDetailsActions().at(-1)).toEqual(pollVehiclesDetailsStopAction());
  expect(screen.queryByText('42%')).toBeNull();
});

it('loads the vehicle only once if two mounted maps show its card', () => {
  const {takeDetailsActions, show} = renderVehicleCards(2);
  takeDetailsActions();
  show(12);
  expect(takeDetailsActions()).toEqual([
    request({vehicleHandle: makeVehicleHandleForId(12), isVehicleStateRequired: true}),
  ]);
});

it('shows the data from the map until the details have loaded', () => {
  const {dispatch} = renderVehicleCards();
  const listed = {vehicle_id: 11, name: 'V1', charge: 41} as CollectableVehicle;
  dispatch(getCollectableVehiclesListAsyncAction.success({vehicles: [listed]}));
  expect(screen.getByTestId($tid.components.VehicleDetailsView.uuidTitle)).toHaveTextContent('V1');
  ['41%', 'Getting vehicle details'].forEach(text => screen.getByText(text));
  dispatch(success({vehicleHandle, details}));
  expect(screen.queryByText('Getting vehicle details')).toBeNull();
  screen.getByText('42%');
});

it('loads the vehicle again if a request for another vehicle replaced its own', () => {
  const {takeDetailsActions, dispatch} = renderVehicleCards();
  const other = makeVehicleHandleForId(12);
  dispatch(request({vehicleHandle: other}));
  takeDetailsActions();
  dispatch(success({vehicleHandle: other, details: {...details, vehicle_id: 12}}));
  expect(takeDetailsActions().at(-1)).toEqual(request({vehicleHandle, isVehicleStateRequired: true}));
});

it('keeps showing the vehicle if another one fails to load', () => {
  const {dispatch} = renderVehicleCards();
  dispatch(success({vehicleHandle, details}));
  const other = makeVehicleHandleForUuid('999-999');
  dispatch(request({vehicleHandle: other}));
  dispatch(failure({vehicleHandle: other, error: new Error('NO')}));
  screen.getByText('42%');
});

it.each([
  ['operational', {}, 'Unlock', {toPark: true}],
  ['operational', {unlocked_for_test_until: 1}, 'Lock', {}],
  ['collected', {}, undefined, {}],
  ['collected', {unlocked_for_test_until: 1}, 'Lock', {}],
  ['collected', {vehicle_tasks: [{task_type: 'rebalance', state: 'in_progress'}]}, 'Unlock', {toPark: true}],
  ['sold', {unlocked_for_test_until: 1}, undefined, {}],
])('in state %s with fields %j, the small lock button says: %s', (state, fields, label, options) => {
  const {dispatch, dispatched} = renderVehicleCards();
  const vehicle = {...details, uuid: '123-456', state, ...fields} as VehicleDetailsRecord;
  dispatch(success({vehicleHandle, details: vehicle}));
  expect(Boolean(screen.queryByText('Sound'))).toBe(state !== 'sold');
  const button = within(screen.getByTestId($tid.components.VehicleDetailsView.view));
  expect(button.queryAllByText(/^(Lock|Unlock)$/).map(({props}) => props.children)).toEqual(
    // The card has two buttons with this label, a small one and the main button.
    state === 'sold' ? ['Lock'] : label ? [label, label] : ['Unlock'],
  );
  if (!label || state === 'sold') return;
  fireEvent.press(button.getAllByText(label)[0]!);
  const payload = {vehicleUuid: '123-456', vehicleState: state, ...options};
  expect(dispatched).toContainEqual({type: `@vehicleLock/${label.toUpperCase()}_START`, payload});
  screen.getByText(`${label}ing`);
});

it('offers directions only if the position of the vehicle is known', () => {
  const {dispatch} = renderVehicleCards();
  dispatch(success({vehicleHandle, details}));
  screen.getByText('42%');
  const {navigationButton} = $tid.components.VehicleDetailsView;
  expect(screen.queryByTestId(navigationButton)).toBeNull();
  dispatch(success({vehicleHandle, details: {...details, lat: 54.6882, lng: 25.2797}}));
  screen.getByTestId(navigationButton);
});

it('offers to retry if the vehicle fails to load', () => {
  const {takeDetailsActions, show, dispatch} = renderVehicleCards();
  dispatch(failure({vehicleHandle, error: new Error('NO')}));
  screen.getByText(/^Failed to get vehicle details/);
  takeDetailsActions();
  fireEvent.press(screen.getByLabelText('Try again'));
  expect(takeDetailsActions()).toEqual([
    request({vehicleHandle, isVehicleStateRequired: true}),
    pollVehicleDetailsStartAction(),
  ]);

  // The poll also stops if the vehicle never loads.
  dispatch(failure({vehicleHandle, error: new Error('NO')}));
  show(null);
  expect(takeDetailsActions().at(-1)).toEqual(pollVehiclesDetailsStopAction());
});
