export {AuthStrategy, GeneratedApiClient, HttpMethod, ShardingStrategy} from '../GeneratedApiClient';
export * as RentalBatteryReportService from './RentalBatteryReportService';
