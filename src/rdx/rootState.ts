import type {SessionState} from '../session/sessionState';
import type {ActiveCitySlice} from './activeCity/reducer';
import type {AppPermissionsSlice} from './appPermissions/reducer';
import type {AppMeasurementSystemState} from './appMeasurementSystem/reducer';
import type {AppStateSlice} from './appState/reducer';
import type {AppThemeState} from './appTheme/reducer';
import type {CameraSlice} from './camera/reducer';
import type {BluetoothSlice} from './bluetooth/reducer';
import type {ChargerSlice} from './charger/reducer';
import type {ChargersSlice} from './chargers/reducer';
import type {CityAreaSlice} from './cityArea/reducer';
import type {CollectionSlice} from './collection/reducer';
import type {ExternalMapsAppSlice} from './externalMapsApp/reducer';
import type {AppFlags} from './flags/flagsService';
import type {NetInfoSlice} from './netInfo/reducer';
import type {LocaleState} from './locale/reducer';
import type {MapSlice} from './map/reducer';
import type {PasswordResetSlice} from './passwordReset/reducer';
import type {PositionSlice} from './position/reducer';
import type {ProfileSlice} from './profile/reducer';
import type {VehicleSlice} from './vehicle/reducer';

/** One line per slice, in the order of the root reducer. An interface, or the features' types run in circles. */
export interface RootState {
  position: PositionSlice;
  appTheme: AppThemeState;
  appPermissions: AppPermissionsSlice;
  map: MapSlice;
  session: SessionState;
  profile: ProfileSlice;
  netInfo: NetInfoSlice;
  appState: AppStateSlice;
  collection: CollectionSlice;
  externalMapsApp: ExternalMapsAppSlice;
  activeCity: ActiveCitySlice;
  vehicle: VehicleSlice;
  cityArea: CityAreaSlice;
  chargers: ChargersSlice;
  charger: ChargerSlice;
  camera: CameraSlice;
  locale: LocaleState;
  flags: AppFlags;
  bluetooth: BluetoothSlice;
  passwordReset: PasswordResetSlice;
  appMeasurementSystem: AppMeasurementSystemState;
}
