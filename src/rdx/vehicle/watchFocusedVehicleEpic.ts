import {distinctUntilChanged, filter, map, merge} from 'rxjs';

import {navigationChange$} from '../../app/navigation/navigationRef';
import {navigationService} from '../../app/navigation/navigationService';
import {selectBatteryDetailsForServiceRequestState} from '../batteryInventory/maintenance/selectors';
import type {AppEpic} from '../helpers/epics';
import {type FocusedVehicleCode, setFocusedVehicleAction} from '../helpers/focusedVehicle';
import {selectOfficialsInspectionLastScannedIdentifier} from '../officialsInspection/selectors';
import type {RootState} from '../rootState';
import {selectReportedVehicle} from '../service/vehicleAndReports/selectors';
import {selectSelectedVehicleUuid} from './selectors';

type FocusedVehicleSelector = (state: RootState) => FocusedVehicleCode | undefined;

const mapScannerScreenNames = ['CollectionQrScannerScreen', 'DeploySessionScannerScreen'];

export const isMapScannerOpen = () =>
  navigationService.getOpenRouteNames().some(name => mapScannerScreenNames.includes(name));

/**
 * Determines which vehicle or battery the worker is focusing on. The first screen in this list that is open decides,
 * even if other screens cover it. Its function returns null if no vehicle is focused. While the vehicle is loading, it
 * returns undefined, but null on the two maps.
 */
const screens: [name: string, find: FocusedVehicleSelector][] = [
  // No vehicle is focused during a scan, because the worker is moving on to the next one.
  ...mapScannerScreenNames.map((name): [string, FocusedVehicleSelector] => [name, () => null]),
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
      const open = navigationService.getOpenRouteNames();
      return screens.find(([name]) => open.includes(name))?.[1](state$.value);
    }),
    filter(focusedVehicle => focusedVehicle !== undefined),
    distinctUntilChanged(),
    map(focusedVehicle => setFocusedVehicleAction(focusedVehicle)),
  );
