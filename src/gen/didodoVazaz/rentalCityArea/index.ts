export {AuthStrategy, GeneratedApiClient, HttpMethod, ShardingStrategy} from '../GeneratedApiClient';
export * as RentalCityAreaService from './RentalCityAreaService';
