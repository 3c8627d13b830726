export {AuthStrategy, GeneratedApiClient, HttpMethod, ShardingStrategy} from '../GeneratedApiClient';
export * as RentalOpsDeploymentSpotService from './RentalOpsDeploymentSpotService';
