import {distinctUntilChanged, filter, map, merge} from 'rxjs';

import {navigationChange$} from '../../app/navigation/navigationRef';
import {navigationService} from '../../app/navigation/navigationService';
import {selectBatteryDetailsForServiceRequestState} from '../batteryInventory/maintenance/selectors';
import type {AppEpic} from '../helpers/epics';
import {type FocusedVehicle, setFocusedVehicleAction} from '../helpers/focusedVehicle';
import {selectOfficialsInspectionLastScannedIdentifier} from '../officialsInspection/selectors';
import type {RootState} from '../rootState';
import {selectReportedVehicle} from '../service/vehicleAndReports/selectors';
import {selectSelectedVehicleUuid} from './selectors';

type FindFocusedVehicle = (state: RootState) => FocusedVehicle | undefined;

const mapScannerScreens = ['CollectionQrScannerScreen', 'DeploySessionScannerScreen'];

export const isMapScannerOpen = () => navigationService.getOpenRoutes().some(name => mapScannerScreens.includes(name));

/** Whom the screens are about, whatever lies over them. The first that is open counts; undefined while it loads. */
const screens: [name: string, find: FindFocusedVehicle][] = [
  // Whoever scans is going on to the next vehicle.
  ...mapScannerScreens.map((name): [string, FindFocusedVehicle] => [name, () => null]),
  ['RepairCardScreen', state => selectReportedVehicle(state)?.uuid],
  ['OfficialsInspectionScreen', selectOfficialsInspectionLastScannedIdentifier],
  [
    'BatteryMaintenanceRepairCardScreen',
    state => selectBatteryDetailsForServiceRequestState(state).data?.battery_details.battery_state.battery_id,
  ],
  ['CollectionMapScreen', selectSelectedVehicleUuid],
  ['DeploySessionMapScreen', selectSelectedVehicleUuid],
  ['MainStack', () => null],
];

export const watchFocusedVehicleEpic: AppEpic = (_action$, state$) =>
  merge(state$, navigationChange$).pipe(
    map(() => {
      const open = navigationService.getOpenRoutes();
      return screens.find(([name]) => open.includes(name))?.[1](state$.value);
    }),
    filter(focusedVehicle => focusedVehicle !== undefined),
    distinctUntilChanged(),
    map(focusedVehicle => setFocusedVehicleAction(focusedVehicle)),
  );
