import type {DidodoVazazApiClient} from '../../gen/didodoVazaz/DidodoVazazApiClient';

export type RentalChargerApiClient = DidodoVazazApiClient;
