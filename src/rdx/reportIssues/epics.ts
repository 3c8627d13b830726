import type {UnknownAction} from 'redux';
import {combineEpics} from 'redux-observable';
import {catchError, concat, defer, filter, ignoreElements, map, mergeMap, of, take, takeWhile, tap} from 'rxjs';

import {navigationService} from '../../app/navigation/navigationService';
import {VehicleState} from '../../gen/didodoVazaz/enums/VehicleState';
import {isResponseLost} from '../../http/isResponseLost';
import {collectVehicleAsyncAction} from '../collection/collectVehicle/actions';
import {selectShouldScanBeforeCollect} from '../collection/collectVehicle/selectors';
import {onStreetRepairCancelAsyncAction} from '../collection/onStreetRepair/actions';
import {selectOnStreetRepairVehicleUuid} from '../collection/onStreetRepair/selectors';
import {isHatchScreenOpen} from '../collection/swapBattery/isHatchScreenOpen';
import {selectIsBlockedByOpenCompartment} from '../collection/swapBattery/selectors';
import {type AppEpic, createRequestEpic, ofAction, runLatestRequest} from '../helpers/epics';
import type {RootState} from '../rootState';
import {getVehicleDetailsAsyncAction} from '../vehicle/details/actions';
import {selectVehicleDetailsByUuid} from '../vehicle/details/selectors';
import {
  confirmIssuesReportAction,
  loadVehicleIssuesToReportAsyncAction,
  reportIssuesAsyncActions,
  setVehicleToReportIssuesAction,
  startReportIssuesAction,
} from './actions';
import {selectVehicleIssues} from './selectors';

export const startReportIssuesEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(startReportIssuesAction),
    mergeMap(({payload: {vehicleUuid}}) => {
      // Don't ask for a scan while the screen for an open battery compartment is shown. That screen blocks the scanner,
      // and the worker is standing next to the vehicle anyway.
      if (selectShouldScanBeforeCollect(state$.value) && !isHatchScreenOpen()) {
        navigationService.navigate('ReportIssuesAndCollectQRScannerScreen');
        return [];
      }
      return [setVehicleToReportIssuesAction({vehicle_uuid: vehicleUuid})];
    }),
  );

const loadVehicleIssuesToReportEpic = createRequestEpic(loadVehicleIssuesToReportAsyncAction, (payload, {serverApi}) =>
  serverApi.rentalOrderCharger.serviceGetVehicleIssuesToReport(payload),
);

const setVehicleToReportIssuesEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(setVehicleToReportIssuesAction),
    filter(({payload}) => Boolean(payload.vehicle_uuid)),
    tap(({payload: {vehicle_uuid: vehicleUuid}}) => {
      const isInScanner = navigationService.getCurrentRoute() === 'ReportIssuesAndCollectQRScannerScreen';
      navigationService[isInScanner ? 'replace' : 'navigate']('ReportIssuesAndCollectSelectScreen', {vehicleUuid});
    }),
    ignoreElements(),
  );

const confirmReportIssuesEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(confirmIssuesReportAction),
    map(({payload}) => ({
      ...payload,
      vehicle_issues: selectVehicleIssues(state$.value, payload.vehicle_uuid),
    })),
    filter(({vehicle_issues}) => vehicle_issues.length > 0),
    map(report =>
      report.vehicle_uuid === selectOnStreetRepairVehicleUuid(state$.value)
        ? onStreetRepairCancelAsyncAction.request(report)
        : reportIssuesAsyncActions.request(report),
    ),
  );

const isVehicleCollected = (state: RootState, uuid: string) =>
  selectVehicleDetailsByUuid(state, uuid)?.state === VehicleState.COLLECTED;

const createIssuesReportedActions = ({vehicle_uuid, to_collect}: {vehicle_uuid: string; to_collect: boolean}) => [
  reportIssuesAsyncActions.success({vehicle_uuid}),
  ...(to_collect ? [collectVehicleAsyncAction.success(vehicle_uuid)] : []),
];

const reportIssuesRequestEpic: AppEpic = (action$, state$, {serverApi}) => {
  /**
   * After a lost response, waits for vehicle details that show that the vehicle was collected. This is needed while an
   * open battery compartment blocks the app. Otherwise, the worker could only send the same report again.
   */
  const watchForCollect = (vehicle_uuid: string) =>
    action$.pipe(
      ofAction(getVehicleDetailsAsyncAction.success),
      takeWhile(() => selectIsBlockedByOpenCompartment(state$.value, vehicle_uuid)),
      filter(() => isVehicleCollected(state$.value, vehicle_uuid)),
      take(1),
      map(() => createIssuesReportedActions({vehicle_uuid, to_collect: true})),
    );
  return runLatestRequest(reportIssuesAsyncActions, action$, state$, payload => {
    const {vehicle_uuid, to_collect} = payload;
    const willCollect = to_collect && !isVehicleCollected(state$.value, vehicle_uuid);
    return defer(() => serverApi.rentalOrderCharger.serviceReportIssues(payload)).pipe(
      map((): UnknownAction[] => createIssuesReportedActions(payload)),
      catchError((error: Error) => {
        const failed: UnknownAction[] = [
          reportIssuesAsyncActions.failure({vehicle_uuid, error}),
          ...(to_collect ? [collectVehicleAsyncAction.failure(error)] : []),
        ];
        return willCollect && isResponseLost(error) ? concat(of(failed), watchForCollect(vehicle_uuid)) : of(failed);
      }),
    );
  });
};

export const reportIssuesEpic = combineEpics(
  loadVehicleIssuesToReportEpic,
  setVehicleToReportIssuesEpic,
  confirmReportIssuesEpic,
  reportIssuesRequestEpic,
);
