import {appConfig} from '../../app/config/appConfig';
import {RentalChargerApiClient} from './RentalChargerApiClient';

/** The app's only API client for the backend. */
export const serverApi = new RentalChargerApiClient(appConfig);
