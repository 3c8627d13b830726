import type {UnknownAction} from 'redux';
import {combineEpics} from 'redux-observable';
import {catchError, concat, defer, filter, ignoreElements, map, of, take, takeWhile, tap} from 'rxjs';

import {navigationService} from '../../app/navigation/navigationService';
import {VehicleState} from '../../gen/didodoVazaz/enums/VehicleState';
import {isAnswerLost} from '../../http/isAnswerLost';
import {collectVehicleAsyncAction} from '../collection/collectVehicle/actions';
import {selectShouldScanBeforeCollect} from '../collection/collectVehicle/selectors';
import {onStreetRepairCancelAsyncAction} from '../collection/onStreetRepair/actions';
import {
  selectOnStreetRepairCancelInProgress,
  selectOnStreetRepairVehicleUuid,
} from '../collection/onStreetRepair/selectors';
import {isAtOpenHatch} from '../collection/swapBattery/isAtOpenHatch';
import {selectIsKeptByOpenCompartment} from '../collection/swapBattery/selectors';
import {type AppEpic, createRequestEpic, ofAction, runNewest} from '../helpers/epics';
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
import {selectIsVehicleIssuesReportInProgress, selectVehicleIssues} from './selectors';

export const startReportIssuesEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(startReportIssuesAction),
    filter(() => {
      // A worker whom an open hatch keeps has the vehicle before him, and could not reach the scanner.
      if (isAtOpenHatch() || !selectShouldScanBeforeCollect(state$.value)) return true;
      navigationService.navigate('ReportIssuesAndCollectQRScannerScreen');
      return false;
    }),
    map(({payload: {vehicleUuid}}) => setVehicleToReportIssuesAction({vehicle_uuid: vehicleUuid})),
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
    // A second press can come before the next drawing.
    filter(
      () => !selectIsVehicleIssuesReportInProgress(state$.value) && !selectOnStreetRepairCancelInProgress(state$.value),
    ),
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

const isCollected = (state: RootState, uuid: string) =>
  selectVehicleDetailsByUuid(state, uuid)?.state === VehicleState.COLLECTED;

const makeReportedActions = ({vehicle_uuid, to_collect}: {vehicle_uuid: string; to_collect: boolean}) => [
  reportIssuesAsyncActions.success({vehicle_uuid}),
  ...(to_collect ? [collectVehicleAsyncAction.success(vehicle_uuid)] : []),
];

const reportIssuesRequestEpic: AppEpic = (action$, state$, {serverApi}) => {
  /** Whom an open compartment keeps could only report again, so the vehicle itself tells whether it was collected. */
  const watchForCollect = (vehicle_uuid: string) =>
    action$.pipe(
      ofAction(getVehicleDetailsAsyncAction.success),
      takeWhile(() => selectIsKeptByOpenCompartment(state$.value, vehicle_uuid)),
      filter(() => isCollected(state$.value, vehicle_uuid)),
      take(1),
      map(() => makeReportedActions({vehicle_uuid, to_collect: true})),
    );
  return runNewest(reportIssuesAsyncActions, action$, state$, payload => {
    const {vehicle_uuid, to_collect} = payload;
    const willCollect = to_collect && !isCollected(state$.value, vehicle_uuid);
    return defer(() => serverApi.rentalOrderCharger.serviceReportIssues(payload)).pipe(
      map((): UnknownAction[] => makeReportedActions(payload)),
      catchError((error: Error) => {
        const failed: UnknownAction[] = [
          reportIssuesAsyncActions.failure({vehicle_uuid, error}),
          ...(to_collect ? [collectVehicleAsyncAction.failure(error)] : []),
        ];
        return willCollect && isAnswerLost(error) ? concat(of(failed), watchForCollect(vehicle_uuid)) : of(failed);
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
