import {fireEvent, screen} from '@testing-library/react-native';

import {shouldScanBeforeCollectAction} from '../../rdx/collection/collectVehicle/actions';
import {nextPositionBySensorAction} from '../../rdx/position/actions';
import {getVehiclesAsyncAction, startNavigationAsyncAction} from '../../rdx/tasksNavigation/actions';
import {removeSelectedVehicleAction, setSelectedVehicleAction} from '../../rdx/vehicle/actions';
import {selectSelectedVehicleId} from '../../rdx/vehicle/selectors';
import {renderInApp} from '../../testing/renderInApp';
import {NavigationNextTaskFloatingButton} from './NavigationNextTaskFloatingButton';
import {NavigationVehicles} from './NavigationVehicles';

jest.mock('../../components/map/vehicles/VehicleMarker', () => ({VehicleMarker: () => null}));
jest.mock('../../components/map/vehicles/SelectedVehicleMarker', () => ({SelectedVehicleMarker: () => null}));

it('opens the card of the next vehicle, but not while the worker is busy with a scanned one', () => {
  const position = nextPositionBySensorAction({coords: {latitude: 54, longitude: 25}, timestamp: 1} as never);
  const {store, dispatch} = renderInApp(
    <>
      <NavigationVehicles />
      <NavigationNextTaskFloatingButton />
    </>,
    {actions: [position], serverApi: {}},
  );
  const scan = (id: number) => {
    dispatch(setSelectedVehicleAction(id));
    dispatch(shouldScanBeforeCollectAction(false));
  };
  const list = (...ids: number[]) =>
    dispatch(
      getVehiclesAsyncAction.success({vehicles: ids.map(vehicle_id => ({vehicle_id})), is_navigation_complete: false}),
    );
  const getSelectedId = () => selectSelectedVehicleId(store.getState());

  // The worker scanned these vehicles before the navigations started.
  for (const scannedId of [8, 9]) {
    scan(scannedId);
    dispatch(startNavigationAsyncAction.success({navigation_id: scannedId}));
    list(1, 2, 3, 4);
    expect(getSelectedId()).toBe(1);
  }
  list(2, 3, 4);
  expect(getSelectedId()).toBe(2);
  scan(4);
  list(3, 4);
  expect(getSelectedId()).toBe(4);
  // Even if the worker serves another vehicle first, they are led to vehicle 3.
  for (const scannedId of [4, 9]) {
    scan(scannedId);
    dispatch(removeSelectedVehicleAction());
    expect(getSelectedId()).toBeNull();
    fireEvent.press(screen.getByText('Go to next vehicle'));
    expect(getSelectedId()).toBe(3);
  }

  // The worker has already scanned the first vehicle of the next navigation.
  scan(3);
  dispatch(startNavigationAsyncAction.success({navigation_id: 10}));
  list(3, 4);
  list(4);
  expect(getSelectedId()).toBe(3);
});
