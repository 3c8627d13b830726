import {act, fireEvent, screen} from '@testing-library/react-native';

import type {DeploymentSpotList} from '../../gen/didodoVazaz/records/DeploymentSpot';
import {getDeploymentSpotsAsyncAction, setSelectedSpotAction} from '../../rdx/deploy/spots/actions';
import {renderInApp} from '../../testing/renderInApp';
import {SpotLockUnlockButton} from './SpotLockUnlockButton';

it('locks the spot once for two quick presses, and keeps the lock when an older list arrives', async () => {
  let respondWithSpots = (_: DeploymentSpotList) => {};
  const lock = jest.fn(async () => ({spot_block: {initiator_id: 1}}));
  const {store} = renderInApp(<SpotLockUnlockButton />, {
    actions: [setSelectedSpotAction({id: 12})],
    serverApi: {
      rentalOpsDeploymentSpot: {
        deploymentSpotGetSpots: () => new Promise<DeploymentSpotList>(resolve => (respondWithSpots = resolve)),
        deploymentSpotLockSpotForCharger: lock,
      } as object,
    },
  });
  await act(async () => void store.dispatch(getDeploymentSpotsAsyncAction.request()));
  const button = screen.getByText('Lock spot');
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(lock).toHaveBeenCalledTimes(1);
  await act(async () => respondWithSpots({list: [{id: 12}]}));
  expect(screen.getByText('Unlock spot')).toBeTruthy();
});
