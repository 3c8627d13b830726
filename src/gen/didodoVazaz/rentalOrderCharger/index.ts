export {AuthStrategy, GeneratedApiClient, HttpMethod, ShardingStrategy} from '../GeneratedApiClient';
export * as RentalOrderChargerService from './RentalOrderChargerService';
