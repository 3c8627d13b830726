import {createAction} from '../helpers/actions';

export const removeSelectedVehicleAction = createAction('@vehicle/DELETE_SELECTED_VEHICLE_ID');
