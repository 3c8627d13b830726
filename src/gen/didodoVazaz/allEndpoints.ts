import {endpoints as rentalBatteryReport} from './rentalBatteryReport/endpoints';
import {endpoints as rentalBluetoothSearch} from './rentalBluetoothSearch/endpoints';
import {endpoints as rentalCityArea} from './rentalCityArea/endpoints';
import {endpoints as rentalInventory} from './rentalInventory/endpoints';
import {endpoints as rentalOperationUser} from './rentalOperationUser/endpoints';
import {endpoints as rentalOperationUserNoAuth} from './rentalOperationUserNoAuth/endpoints';
import {endpoints as rentalOpsDeploymentSpot} from './rentalOpsDeploymentSpot/endpoints';
import {endpoints as rentalOpsNavigation} from './rentalOpsNavigation/endpoints';
import {endpoints as rentalOpsSearch} from './rentalOpsSearch/endpoints';
import {endpoints as rentalOrderCharger} from './rentalOrderCharger/endpoints';
import {endpoints as rentalUploader} from './rentalUploader/endpoints';

/**
 * All backend operations, keyed by method name. The names are unique, because they are derived from the paths, and no
 * path exists in two services.
 */
export const allEndpoints = {
  ...rentalBatteryReport,
  ...rentalBluetoothSearch,
  ...rentalCityArea,
  ...rentalInventory,
  ...rentalOperationUser,
  ...rentalOperationUserNoAuth,
  ...rentalOpsDeploymentSpot,
  ...rentalOpsNavigation,
  ...rentalOpsSearch,
  ...rentalOrderCharger,
  ...rentalUploader,
};
