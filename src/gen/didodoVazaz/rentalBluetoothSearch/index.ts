export {AuthStrategy, GeneratedApiClient, HttpMethod, ShardingStrategy} from '../GeneratedApiClient';
export * as RentalBluetoothSearchService from './RentalBluetoothSearchService';
