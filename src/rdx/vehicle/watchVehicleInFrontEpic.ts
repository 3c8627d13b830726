import {distinctUntilChanged, filter, map, merge} from 'rxjs';

import {navigationChange$} from '../../app/navigation/navigationRef';
import {navigationService} from '../../app/navigation/navigationService';
import {selectBatteryDetailsForServiceRequestState} from '../batteryInventory/maintenance/selectors';
import type {AppEpic} from '../helpers/epics';
import {setVehicleInFrontAction, type VehicleInFront} from '../helpers/vehicleInFront';
import {selectOfficialsInspectionLastScannedIdentifier} from '../officialsInspection/selectors';
import type {RootState} from '../rootState';
import {selectReportedVehicle} from '../service/vehicleAndReports/selectors';
import {selectSelectedVehicleUuid} from './selectors';

type Find = (state: RootState) => VehicleInFront | undefined;

const mapScanners = ['CollectionQrScannerScreen', 'DeploySessionScannerScreen'];

export const isMapScannerOpen = () => navigationService.getOpenRoutes().some(name => mapScanners.includes(name));

/** Whom the screens are about, whatever lies over them. The first that is open counts; undefined while it loads. */
const screens: [name: string, find: Find][] = [
  // Whoever scans is going on to the next vehicle.
  ...mapScanners.map((name): [string, Find] => [name, () => null]),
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

export const watchVehicleInFrontEpic: AppEpic = (_action$, state$) =>
  merge(state$, navigationChange$).pipe(
    map(() => {
      const open = navigationService.getOpenRoutes();
      return screens.find(([name]) => open.includes(name))?.[1](state$.value);
    }),
    filter(inFront => inFront !== undefined),
    distinctUntilChanged(),
    map(inFront => setVehicleInFrontAction(inFront)),
  );
