import type {UnknownAction} from 'redux';
import {combineEpics} from 'redux-observable';
import {catchError, concat, defer, filter, map, mergeMap, type Observable, of, take} from 'rxjs';

import {VehicleState} from '../../../gen/didodoVazaz/enums/VehicleState';
import {registerReloadActions} from '../../failures/reloadActions';
import {type AppEpic, createRequestEpic, ofAction, runLatestRequest} from '../../helpers/epics';
import {showUndoPopupAction} from '../../undoPopup/actions';
import {removeSelectedVehicleAction} from '../../vehicle/actions';
import {createSelectedVehicleReloadActions} from '../../vehicle/details/createSelectedVehicleReloadActions';
import {selectVehicleDetailsByUuid} from '../../vehicle/details/selectors';
import {selectIsUUIDTheSameAsSelected} from '../../vehicle/selectors';
import {makeVehicleHandleForUuid} from '../../vehicle/vehicleHandles';
import {
  getCollectableVehiclesListAsyncAction,
  removeCollectedVehicleFromListAction,
  rescheduleCollectableVehiclesPollingAction,
} from '../actions';
import {selectSelectedLostVehicle} from '../selectors';
import {collectVehicleAsyncAction, reofferCollectionUndoAction, undoVehicleCollectionAsyncAction} from './actions';
import {getIsCollectionInProgress, getLastCollectedVehicleUuid} from './selectors';

const {success, failure} = collectVehicleAsyncAction;

const collectVehicleEpic: AppEpic = (action$, state$, {serverApi}) => {
  /**
   * Delays the action until the next vehicle list request has finished. A failed request counts as finished, because
   * otherwise the map would stay blocked for as long as the connection is bad.
   */
  const waitForNextList = (action: UnknownAction): Observable<UnknownAction> =>
    action$.pipe(
      ofAction(getCollectableVehiclesListAsyncAction.success, getCollectableVehiclesListAsyncAction.failure),
      take(1),
      map(() => action),
    );
  return runLatestRequest(collectVehicleAsyncAction, action$, state$, uuid =>
    defer(() => serverApi.rentalOrderCharger.collectCollect({vehicle_uuid: uuid})).pipe(
      mergeMap(() =>
        selectIsUUIDTheSameAsSelected(state$.value, uuid) && selectSelectedLostVehicle(state$.value)
          ? concat(
              of(rescheduleCollectableVehiclesPollingAction({startImmediately: true})),
              waitForNextList(success(uuid)),
            )
          : of(success(uuid)),
      ),
      catchError((error: Error) => {
        registerReloadActions(error, state => createSelectedVehicleReloadActions(uuid, state));
        return of(failure(error));
      }),
      map(action => [action]),
    ),
  );
};

const undoCollectVehicleEpic = createRequestEpic(
  undoVehicleCollectionAsyncAction,
  async (uuid, {serverApi}) => {
    await serverApi.rentalOrderCharger.collectCancel({vehicle_uuid: uuid});
    return uuid;
  },
  {reload: uuid => [reofferCollectionUndoAction(uuid)]},
);

const reofferCollectionUndoEpic: AppEpic = (action$, state$, {serverApi}) =>
  action$.pipe(
    ofAction(reofferCollectionUndoAction),
    mergeMap(({payload: uuid}) =>
      defer(() =>
        serverApi.rentalOrderCharger.vehicleGetDetailsByIdentifier({vehicle_handle: makeVehicleHandleForUuid(uuid)}),
      ).pipe(
        map(({state}) => state === VehicleState.COLLECTED),
        // If the state can't be loaded, offer the undo anyway, because it may still be needed.
        catchError(() => of(true)),
        // Only the last collection can be undone. Don't offer to undo this one if the worker has collected another
        // vehicle since.
        filter(
          isCollected =>
            isCollected && !getLastCollectedVehicleUuid(state$.value) && !getIsCollectionInProgress(state$.value),
        ),
        map(() => success(uuid)),
      ),
    ),
  );

export const collectVehicleEpics = combineEpics(collectVehicleEpic, undoCollectVehicleEpic, reofferCollectionUndoEpic);

export const updateCollectableVehiclesListOnCollectionSuccessEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(success),
    map(({payload: uuid}) => selectVehicleDetailsByUuid(state$.value, uuid)),
    filter(details => details !== null),
    map(({vehicle_id: id}) => removeCollectedVehicleFromListAction(id)),
  );

export const removeSelectedVehicleIfCollectionSuccessEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(success),
    // Don't close the card of another vehicle that the worker has selected in the meantime.
    filter(({payload: uuid}) => selectIsUUIDTheSameAsSelected(state$.value, uuid)),
    map(() => removeSelectedVehicleAction()),
  );

export const showUndoMessageIfCollectionSuccessEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(success),
    map(() => showUndoPopupAction()),
  );
