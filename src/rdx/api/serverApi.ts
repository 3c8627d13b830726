import {appConfig} from '../../app/config/appConfig';
import {RentalChargerApiClient} from './RentalChargerApiClient';

/** API client for the backend. The whole app shares this instance. */
export const serverApi = new RentalChargerApiClient(appConfig);
