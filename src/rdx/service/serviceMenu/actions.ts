import type {VehicleDetailsRecord} from '../../../gen/didodoVazaz/records/VehicleDetailsRecord';
import {createAction} from '../../helpers/actions';

export const ServiceMenu = {
  UnlockHelmet: 'UnlockHelmet',
  LockHelmet: 'LockHelmet',
  LockCable: 'LockCable',
  UnlockCable: 'UnlockCable',
  TakePhoto: 'TakePhoto',
} as const;
export type ServiceMenu = (typeof ServiceMenu)[keyof typeof ServiceMenu];

export const openScooterServiceMenuAction = createAction('@service/OPEN_SCOOTER_MENU');
export const closeScooterServiceMenuAction = createAction('@service/CLOSE_SCOOTER_MENU');
export const repairScooterMenuItemClickedAction = createAction<{
  vehicleDetails: VehicleDetailsRecord;
  menuItem: ServiceMenu;
}>('@service/SCOOTER_MENU_ITEM_CLICKED');
