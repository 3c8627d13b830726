import type {SessionAdapters} from '../session/SessionAdapters';
import type {CrashReporter} from '../utils/crashReporter';
import type {RentalChargerApiClient} from './api/RentalChargerApiClient';

export interface EpicDependencies {
  serverApi: RentalChargerApiClient;
  crashReporter: CrashReporter;
  sessionAdapters: SessionAdapters;
}
