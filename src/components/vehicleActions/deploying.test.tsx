import {act, fireEvent, screen} from '@testing-library/react-native';

import {collectVehicleAsyncAction} from '../../rdx/collection/collectVehicle/actions';
import {deployVehicleAsyncAction} from '../../rdx/deploy/deployVehicle/actions';
import {evaluateRebalanceTaskFailConditionAsyncAction} from '../../rdx/rebalance/actions';
import {renderInApp} from '../../testing/renderInApp';
import {MainActionDialogs} from './MainActionDialogs';
import {UndoDeployTopOverlay} from './UndoDeployTopOverlay';

const deployEvaluateRebalanceTaskFailConditions = jest.fn();
const deployBookForDeployment = jest.fn(async () => undefined);
const deployDeployed = jest.fn(async () => undefined);
const collectCollect = jest.fn(async () => undefined);

const check = evaluateRebalanceTaskFailConditionAsyncAction.request({vehicle_uuid: '123-456', is_scanned: true});
const scanned = {vehicle_uuid: '123-456', is_scanned: true};
const ids = $tid.components.Dialog;

function renderDeployNotifications() {
  const app = renderInApp(
    <>
      <MainActionDialogs />
      <UndoDeployTopOverlay />
    </>,
    {
      serverApi: {
        rentalOrderCharger: {
          deployEvaluateRebalanceTaskFailConditions,
          deployBookForDeployment,
          deployDeployed,
          collectCollect,
          serviceGetVehicleState: async () => ({vehicle: {uuid: '222-222'}}) as never,
        },
      },
    },
  );
  return {
    ...app,
    send: (...actions: Parameters<typeof app.dispatch>[0][]) => act(async () => actions.forEach(app.store.dispatch)),
  };
}

beforeEach(() => jest.clearAllMocks());

it.each<[string, () => Promise<object>, string | undefined]>([
  ['finds no problem', async () => ({failTaskOutsideOfSpot: false}), undefined],
  ['returns no conditions', async () => ({}), undefined],
  ['returns no data', async () => undefined as never, undefined],
  ['fails', () => Promise.reject(new Error('offline')), undefined],
  [
    'finds two problems and the worker confirms',
    async () => ({failTaskDeployNearby: true, failTaskOutsideOfSpot: true}),
    'Rebalance in the same place',
  ],
  ['finds an unknown problem and the worker confirms', async () => ({failTaskAtNight: true}), 'Something went wrong'],
])('deploys the vehicle if the rebalance check %s', async (_name, respond, question) => {
  deployEvaluateRebalanceTaskFailConditions.mockImplementation(respond);
  const {send} = renderDeployNotifications();
  await send(check);
  if (question) {
    expect(screen.getByTestId(ids.title).props.children).toBe(question);
    expect(deployBookForDeployment).not.toHaveBeenCalled();
    await act(async () => fireEvent.press(screen.getByTestId(ids.primaryButton)));
  }
  expect(screen.queryByTestId(ids.title)).toBeNull();
  expect(deployDeployed).toHaveBeenCalledTimes(1);
  expect(deployDeployed).toHaveBeenCalledWith(question ? {vehicle_uuid: '123-456'} : scanned);
});

it('shows why a vehicle could not be booked, and does not deploy it', async () => {
  deployBookForDeployment.mockRejectedValueOnce(new Error('CANT_DEPLOY_TOO_OLD_LOCATION'));
  const {send} = renderDeployNotifications();
  await send(deployVehicleAsyncAction.request({vehicleUuid: '123-456'}));
  expect(deployDeployed).not.toHaveBeenCalled();
  screen.getByText('Unable to deploy the vehicle because last location is too old');
  fireEvent.press(screen.getByTestId(ids.secondaryButton));
  expect(screen.queryByTestId(ids.title)).toBeNull();
});

it('shows a new banner for each deploy, and undoes the deploy without a scan', async () => {
  jest.useFakeTimers();
  const {send} = renderDeployNotifications();
  const {text, actionButton} = $tid.components.TopOverlayNotification;
  await send(deployVehicleAsyncAction.success({vehicleUuid: '111-111'}));
  await act(() => jest.advanceTimersByTimeAsync(5000));
  await send(deployVehicleAsyncAction.success({vehicleUuid: '222-222'}));
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(screen.getByTestId(text)).toHaveTextContent('222-222 deployed');

  // The deploy can't be undone while another vehicle is being collected. The banner shows a spinner instead of the
  // button.
  collectCollect.mockImplementationOnce(() => new Promise(resolve => setTimeout(resolve, 9000)));
  await send(collectVehicleAsyncAction.request('333-333'));
  expect(screen.queryByTestId(actionButton)).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(9000));
  await act(async () => fireEvent.press(screen.getByTestId(actionButton)));
  expect(collectCollect).toHaveBeenCalledWith({vehicle_uuid: '222-222'});
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.queryByTestId(text)).toBeNull();
  jest.useRealTimers();
});
