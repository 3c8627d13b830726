import type {VehicleDetailsRecord} from '../../../gen/didodoVazaz/records/VehicleDetailsRecord';
import {createAction} from '../../helpers/actions';

export const InspectionMenu = {
  UnlockHelmet: 'UnlockHelmet',
  LockHelmet: 'LockHelmet',
  LockCable: 'LockCable',
  UnlockCable: 'UnlockCable',
} as const;
export type InspectionMenu = (typeof InspectionMenu)[keyof typeof InspectionMenu];

export const openInspectionMenuAction = createAction('@collection/OPEN_INSPECTION_MENU');
export const closeInspectionMenuAction = createAction('@collection/CLOSE_INSPECTION_MENU');
export const inspectionMenuItemClickedAction = createAction<{
  vehicleDetails: VehicleDetailsRecord;
  menuItem: InspectionMenu;
}>('@collection/INSPECTION_MENU_ITEM_CLICKED');
