export {AuthStrategy, GeneratedApiClient, HttpMethod, ShardingStrategy} from '../GeneratedApiClient';
export * as RentalOperationUserNoAuthService from './RentalOperationUserNoAuthService';
