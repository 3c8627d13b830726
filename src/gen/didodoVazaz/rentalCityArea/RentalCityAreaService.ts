export {ApiClient} from './ApiClient';
export {RentalCityAreaType} from '../enums/RentalCityAreaType';
export {VehicleType} from '../enums/VehicleType';
