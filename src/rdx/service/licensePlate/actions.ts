import type {BodyOf, ResponseOf} from '../../../gen/didodoVazaz/endpoint';
import type {vehicleEndpoints} from '../../../gen/didodoVazaz/rentalOrderCharger/vehicleEndpoints';
import {createAction, createAsyncAction} from '../../helpers/actions';

type ParseLicensePlateEndpoint = typeof vehicleEndpoints.vehicleParseLicencePlate;
export type ParsedLicensePlate = ResponseOf<ParseLicensePlateEndpoint>;

export const resetParseLicensePlateStateAction = createAction('@service/RESET_PARSE_VEHICLE_LICENSE_PLATE');
export const parseLicensePlateAsyncAction = createAsyncAction<BodyOf<ParseLicensePlateEndpoint>, ParsedLicensePlate>(
  {
    request: '@service/PARSE_VEHICLE_LICENSE_PLATE',
    success: '@service/PARSE_VEHICLE_LICENSE_PLATE_SUCCESS',
    failure: '@service/PARSE_VEHICLE_LICENSE_PLATE_ERROR',
  },
  {resetOn: [resetParseLicensePlateStateAction]},
);

export const resetReplaceLicensePlateStateAction = createAction('@service/RESET_REPLACE_VEHICLE_LICENSE_PLATE');
export const replaceLicensePlateAsyncAction = createAsyncAction<{licence_plate: string; vehicle_uuid: string}>(
  {
    request: '@service/REPLACE_VEHICLE_LICENSE_PLATE',
    success: '@service/REPLACE_VEHICLE_LICENSE_PLATE_SUCCESS',
    failure: '@service/REPLACE_VEHICLE_LICENSE_PLATE_ERROR',
  },
  {resetOn: [resetReplaceLicensePlateStateAction], failureTitle: $tk.screenTitles.licensePlateReplacement},
);
