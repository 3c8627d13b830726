import {getEnumMember, getEnumName, getEnumValues} from './enumUtils';
import {RentalBluetoothSearchService} from './rentalBluetoothSearch';
import {RentalOpsSearchService} from './rentalOpsSearch';
import {RentalOrderChargerService as Service} from './rentalOrderCharger';

test('contains values that differ from the lowercase member name', () => {
  expect([
    Service.DeploymentSpotBlockCreateReason.BLOCK_AS_OCCUPIED,
    Service.DeploySessionFailReason.INSIDE_WAREHOUSE,
    Service.VehicleTaskCriteriaName.VEHICLE_MISING_HELMET,
    Service.VehicleStateEventCommentTagLegacy.PAUSED_SEASON,
    Service.VehicleIssueCategoryId.WHEELS_AND_TIRES,
    Service.VehicleApiType.OKAI_RTK,
    Service.VehicleTaskStatus.IN_PROGRESS,
    RentalBluetoothSearchService.Proximity.SIGNAL_LOST,
  ]).toEqual([
    'lock_as_occupied',
    'inside_warehouse_area',
    'vehicle_missing_helmet',
    'paused_season ',
    'wheel_and_tires',
    'okai-rtk',
    'IN_PROGRESS',
    'SIGNAL_LOST',
  ]);
  expect(getEnumValues(Service.VehicleIssueSubcategoryId)).toHaveLength(156);
});

test('exposes exactly the enums of a service in its namespace', () => {
  expect(Object.keys(Service)).toHaveLength(51);
  expect(RentalOpsSearchService.VehicleState).toBe(Service.VehicleState);
});

test('finds members and names by value', () => {
  expect(getEnumMember(Service.VehicleStateEventCommentTag, 'paused_season')).toBe('paused_season');
  expect(getEnumMember(Service.VehicleStateEventCommentTagLegacy, 'paused_season')).toBeUndefined();
  expect(getEnumMember(Service.VehicleTaskPriority, '1')).toBeUndefined();
  expect(getEnumName(Service.VehicleTaskPriority, 3)).toBe('CRITICAL');
  expect(getEnumName(Service.WeekdayOccurance, 0)).toBe('FIRST');
  expect(getEnumName(Service.WeekDay, 7)).toBeUndefined();
});
