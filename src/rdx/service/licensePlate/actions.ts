import type {BodyOf, ReplyOf} from '../../../gen/didodoVazaz/endpoint';
import type {vehicleEndpoints} from '../../../gen/didodoVazaz/rentalOrderCharger/vehicleEndpoints';
import {createAction, createAsyncAction} from '../../helpers/actions';

type ParseLicencePlate = typeof vehicleEndpoints.vehicleParseLicencePlate;
export type ParsedLicensePlate = ReplyOf<ParseLicencePlate>;

export const resetParseLicensePlateStateAction = createAction('@service/RESET_PARSE_VEHICLE_LICENSE_PLATE');
export const parseLicensePlateAsyncAction = createAsyncAction<BodyOf<ParseLicencePlate>, ParsedLicensePlate>(
  {
    request: '@service/PARSE_VEHICLE_LICENSE_PLATE',
    success: '@service/PARSE_VEHICLE_LICENSE_PLATE_SUCCESS',
    failure: '@service/PARSE_VEHICLE_LICENSE_PLATE_ERROR',
  },
  {clearOn: [resetParseLicensePlateStateAction]},
);

export const resetReplaceLicensePlateStateAction = createAction('@service/RESET_REPLACE_VEHICLE_LICENSE_PLATE');
export const replaceLicensePlateAsyncAction = createAsyncAction<{licence_plate: string; vehicle_uuid: string}>(
  {
    request: '@service/REPLACE_VEHICLE_LICENSE_PLATE',
    success: '@service/REPLACE_VEHICLE_LICENSE_PLATE_SUCCESS',
    failure: '@service/REPLACE_VEHICLE_LICENSE_PLATE_ERROR',
  },
  {clearOn: [resetReplaceLicensePlateStateAction], title: $tk.screenTitles.licensePlateReplacement},
);
