import {render} from '@testing-library/react-native';
import {IntlProvider} from 'react-intl';

import {triggerHaptics} from '../../uikit/helpers/haptics';
import {VehicleBeaconProximity} from './VehicleBeaconProximity';

jest.mock('../../uikit/helpers/haptics', () => ({
  ...jest.requireActual('../../uikit/helpers/haptics'),
  triggerHaptics: jest.fn().mockResolvedValue(undefined),
}));

it('vibrates when it appears and when the proximity level changes, but not on every reading', () => {
  const at = (distance: number) => (
    <IntlProvider locale="en" onError={() => {}}>
      <VehicleBeaconProximity
        beaconDetails={{major: 1, minor: 2, rssi: -60, distance, proximity: ''}}
        vehicleDetails={{name: 'V1'}}
      />
    </IntlProvider>
  );
  const {rerender} = render(at(21));
  const ticks = [21, 19, 18, 0.5].map(distance => {
    rerender(at(distance));
    return jest.mocked(triggerHaptics).mock.calls.length;
  });
  expect(ticks).toEqual([1, 2, 2, 3]);
});
