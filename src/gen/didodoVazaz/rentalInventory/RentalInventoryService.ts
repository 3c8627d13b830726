export {ApiClient} from './ApiClient';
export {TrackableSparePartType} from '../enums/TrackableSparePartType';
export {VehicleModel} from '../enums/VehicleModel';
