export {AuthStrategy, GeneratedApiClient, HttpMethod, ShardingStrategy} from '../GeneratedApiClient';
export * as RentalInventoryService from './RentalInventoryService';
