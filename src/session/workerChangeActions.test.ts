import {openBatteryCompartmentAsyncActions} from '../rdx/collection/swapBattery/actions';
import {deployVehicleAsyncAction} from '../rdx/deploy/actions';
import {rootReducer} from '../rdx/rootReducer';
import {CredentialsAuthActions} from './CredentialsAuthActions';

test('the next worker neither waits for a compartment nor undoes a deploy of the one before', () => {
  const fresh = rootReducer(undefined, {type: '@@INIT'});
  const opened = openBatteryCompartmentAsyncActions.success({
    vehicle_uuid: '123-456',
    should_block_screen: true,
    should_block_screen_immediately: true,
  } as never);
  const worked = [opened, deployVehicleAsyncAction.success({vehicleUuid: '222-333'} as never)].reduce(
    rootReducer,
    fresh,
  );
  expect(worked.collection.swapBattery.lastOpenBatteryCompartment.vehicleUuid).toBe('123-456');
  const next = rootReducer(worked, CredentialsAuthActions.authenticateAsync.success({} as never));
  expect(next.collection.swapBattery.lastOpenBatteryCompartment).toEqual(
    fresh.collection.swapBattery.lastOpenBatteryCompartment,
  );
  expect(next.deployment.deploy).toEqual(fresh.deployment.deploy);
});
