import type {UnknownAction} from 'redux';
import {combineEpics} from 'redux-observable';
import {catchError, defer, filter, ignoreElements, map, mergeMap, of, tap} from 'rxjs';

import {navigationService} from '../../app/navigation/navigationService';
import {collectVehicleAsyncAction} from '../collection/collectVehicle/actions';
import {selectShouldScanBeforeCollect} from '../collection/collectVehicle/selectors';
import {onStreetRepairCancelAsyncAction} from '../collection/onStreetRepair/actions';
import {
  selectOnStreetRepairCancelInProgress,
  selectOnStreetRepairVehicleUuid,
} from '../collection/onStreetRepair/selectors';
import {tellFailureAction} from '../failures/actions';
import {type AppEpic, createRequestEpic, ofAction} from '../helpers/epics';
import {
  confirmIssuesReportAction,
  loadVehicleIssuesToReportAsyncAction,
  reportIssuesAsyncActions,
  setVehicleToReportIssuesAction,
  startReportIssuesAction,
} from './actions';
import {selectIsVehicleIssuesReportAwaited, selectVehicleIssues} from './selectors';

export const startReportIssuesEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(startReportIssuesAction),
    filter(() => {
      // A worker whom an open hatch keeps has the vehicle before him, and could not reach the scanner.
      const isKnown = navigationService.isCurrentStack('VehicleBatteryHatchOpenStack');
      if (isKnown || !selectShouldScanBeforeCollect(state$.value)) return true;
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
      ({payload: {vehicle_uuid}}) =>
        !selectIsVehicleIssuesReportAwaited(state$.value, vehicle_uuid) &&
        !selectOnStreetRepairCancelInProgress(state$.value),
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

const reportIssuesRequestEpic: AppEpic = (action$, state$, {serverApi}) =>
  action$.pipe(
    ofAction(reportIssuesAsyncActions.request),
    // Side by side: what becomes of a report is told even if another follows it.
    mergeMap(({payload}) => {
      const {vehicle_uuid, to_collect} = payload;
      return defer(() => serverApi.rentalOrderCharger.serviceReportIssues(payload)).pipe(
        map((): UnknownAction[] => [
          reportIssuesAsyncActions.success({vehicle_uuid}),
          ...(to_collect ? [collectVehicleAsyncAction.success(vehicle_uuid)] : []),
        ]),
        catchError((error: Error) =>
          of<UnknownAction[]>([
            reportIssuesAsyncActions.failure({vehicle_uuid, error}),
            ...(to_collect ? [collectVehicleAsyncAction.failure(error)] : []),
            ...(selectIsVehicleIssuesReportAwaited(state$.value, vehicle_uuid)
              ? []
              : [
                  tellFailureAction({
                    names: [vehicle_uuid],
                    titleIntlId: $tk.views.VehicleCard.missingBatteryConfirmTitle,
                    error,
                  }),
                ]),
          ]),
        ),
      );
    }),
    // Only here, so that what the first action sets off cannot cut off the second.
    mergeMap(actions => actions),
  );

export const reportIssuesEpic = combineEpics(
  loadVehicleIssuesToReportEpic,
  setVehicleToReportIssuesEpic,
  confirmReportIssuesEpic,
  reportIssuesRequestEpic,
);
