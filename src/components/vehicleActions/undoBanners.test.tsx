import {act, screen} from '@testing-library/react-native';

import {collectVehicleAsyncAction} from '../../rdx/collection/collectVehicle/actions';
import {
  failBatterySwapAsyncActions,
  openBatteryCompartmentAsyncActions,
} from '../../rdx/collection/swapBattery/actions';
import {deployVehicleAsyncAction} from '../../rdx/deploy/deployVehicle/actions';
import {renderInApp} from '../../testing/renderInApp';
import {FailBatterySwapTopOverlay} from './FailBatterySwapTopOverlay';
import {OpenBatteryCompartmentTopOverlay} from './OpenBatteryCompartmentTopOverlay';
import {UndoCollectTopOverlay} from './UndoCollectTopOverlay';
import {UndoDeployTopOverlay} from './UndoDeployTopOverlay';

const swapStarted = openBatteryCompartmentAsyncActions.success({
  vehicle_uuid: '123-456',
  should_block_screen: false,
  should_block_screen_immediately: false,
  check_block_timeout: 20,
  report_issue_timeout: 60,
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['123-456 collected', collectVehicleAsyncAction.success('123-456')],
  ['123-456 deployed', deployVehicleAsyncAction.success({vehicleUuid: '123-456'})],
  ['123-456 started battery replacement', swapStarted],
])('shows "%s" on a map that opens within a minute, but not later', (text, action) => {
  const {dispatch, rerender} = renderInApp(<></>);
  const openMapAfter = (seconds: number) => {
    rerender(<></>);
    dispatch(action);
    act(() => jest.advanceTimersByTime(seconds * 1000));
    rerender(
      <>
        <UndoCollectTopOverlay />
        <UndoDeployTopOverlay />
        <OpenBatteryCompartmentTopOverlay />
      </>,
    );
  };
  openMapAfter(61);
  expect(screen.queryByText(text)).toBeNull();
  openMapAfter(59);
  screen.getByText(text);
});

it('confirms a canceled swap only on maps that were already open', () => {
  const {dispatch, rerender} = renderInApp(<FailBatterySwapTopOverlay />);
  dispatch(failBatterySwapAsyncActions.request({vehicle_uuid: '123-456'}));
  dispatch(failBatterySwapAsyncActions.success());
  screen.getByText('Battery swap cancelled');
  rerender(<></>);
  rerender(<FailBatterySwapTopOverlay />);
  expect(screen.queryByText('Battery swap cancelled')).toBeNull();
});
