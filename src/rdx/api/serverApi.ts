import {appConfig} from '../../app/config/appConfig';
import {RentalChargerApiClient} from './RentalChargerApiClient';

/** The app's one road to the backend. */
export const serverApi = new RentalChargerApiClient(appConfig);
