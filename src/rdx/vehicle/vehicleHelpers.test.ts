import {navigationService} from '../../app/navigation/navigationService';
import {VehicleHandleType} from '../../gen/didodoVazaz/enums/VehicleHandleType';
import {deriveContextFromNavigationStack} from './deriveContextFromNavigationStack';
import {
  getVehicleDetailsClearReferenceForMap,
  getVehicleDetailsReferenceForMap,
  isVehicleFitHandle,
  makeVehicleHandleForId,
  makeVehicleHandleForUuid,
  serializeVehicleHandle,
} from './vehicleHandles';
import {
  getVehicleIconName,
  getVehicleModelTranslationKey,
  getVehicleStateIntlId,
  maskVehicleUuid,
} from './vehicleLabels';
import {normaliseVehicleParkingPhoto} from './vehicleRecords';

it('maps all handle keys of a vehicle to its ID', () => {
  expect(getVehicleDetailsReferenceForMap({vehicle_id: 7, uuid: '123-456', frame_vin: 'VIN1'})).toEqual({
    'ID:7': 7,
    'UUID:123-456': 7,
    'FRAME_VIN:VIN1': 7,
  });
  expect(getVehicleDetailsClearReferenceForMap({vehicle_id: 7, uuid: null})).toEqual({'ID:7': null});
  expect(() => serializeVehicleHandle({type: VehicleHandleType.COMMON, value: 1})).toThrow(
    'Unknown vehicle handle type: common',
  );
});

it.each([
  [{id: 7}, makeVehicleHandleForId(7), true],
  [{id: 0}, makeVehicleHandleForId(0), false],
  [{uuid: 'A'}, makeVehicleHandleForUuid('A'), true],
  [{uuid: 'A'}, makeVehicleHandleForId(7), false],
  [{uuid: 'A'}, {type: VehicleHandleType.FRAME_VIN, value: 'A'}, false],
  [{id: 7}, {type: VehicleHandleType.COMMON, value: 7}, false],
])('%o matches the handle %o: %s', (vehicle, handle, isFit) => {
  expect(isVehicleFitHandle(vehicle, handle)).toBe(isFit);
});

it('returns labels and icons, with fallbacks for unknown values', () => {
  expect(getVehicleStateIntlId('waiting_for_service')).toBe('vehicleStatuses.waitingForService');
  expect([undefined, 'duplicated', 'flying'].map(getVehicleStateIntlId)).toEqual(
    Array(3).fill('vehicleStatuses.unknown'),
  );
  expect(getVehicleModelTranslationKey('okai_scooter')).toBe('global.vehicleModel.okai_scooter');
  expect(getVehicleModelTranslationKey('x1')).toBe('x1');
  expect(['okai_ebike', 'zelvo_ebike'].map(getVehicleIconName)).toEqual(['bike', 'scooter']);
  expect(maskVehicleUuid('123-456')).toBe('XXX-456');
});

it('uses the current time for a photo without a timestamp', () => {
  jest.spyOn(Date, 'now').mockReturnValue(5000);
  const photo = {lat: 1, lng: 2, path: 'a.png'};
  expect(normaliseVehicleParkingPhoto({...photo, created: 3})).toEqual({lat: 1, lng: 2, timestamp: 3000, url: 'a.png'});
  expect(normaliseVehicleParkingPhoto({...photo, created: 0}).timestamp).toBe(5000);
});

it.each([
  [['MainStack', 'CollectionStack', 'NavigationMapScreen'], 'navigation'],
  [['MainStack', 'CollectionStack', 'CollectionMapScreen'], 'collection'],
  [['MainStack', 'DeployStack'], 'deployment'],
  [['MainStack', 'SettingsStack'], undefined],
])('for the routes %o, the context is %s', (path, context) => {
  jest.spyOn(navigationService, 'isRouteInStack').mockImplementation(name => path.includes(name));
  expect(deriveContextFromNavigationStack()).toBe(context);
});
