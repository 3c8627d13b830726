import findLast from 'lodash/findLast';
import isEqualWith from 'lodash/isEqualWith';
import {combineEpics} from 'redux-observable';
import {filter, merge, mergeMap, switchMap, take} from 'rxjs';

import {isResponseLost, returnIfServerRejected} from '../../http/isResponseLost';
import type {PhotoAsset} from '../../utils/photos/PhotoAsset';
import type {EpicDependencies} from '../epicDependencies';
import type {AsyncActionCreators} from '../helpers/actions';
import {type AppEpic, createRequestEpic, ofAction, type RequestEpicOptions} from '../helpers/epics';
import type {RootState} from '../rootState';

type ServerApi = EpicDependencies['serverApi'];

const RETRY_PERIOD_MS = 10 * 60_000;

interface ReportFilingOptions<Request, Success, Reports, Report, Uploaded> extends RequestEpicOptions<
  Request,
  Success
> {
  getPhotos: (payload: Request) => readonly PhotoAsset[];
  /** Must throw an error if any upload fails, so that no report is filed without its photos. */
  uploadAllPhotos: (api: ServerApi, photos: readonly PhotoAsset[]) => Promise<Uploaded[]>;
  file: (api: ServerApi, payload: Request, uploaded: Uploaded[]) => Promise<Success>;
  loadReports: (api: ServerApi, payload: Request) => Promise<Reports>;
  /** Returns the worker's own reports that have the same content as the request. */
  findMatchingReports: (reports: Reports, payload: Request, state: RootState) => Report[];
  toResponse: (report: Report, payload: Request) => Success;
  /**
   * Returns the failed request from the open form, or undefined if the loaded reports don't concern it (for example,
   * because they belong to another vehicle).
   */
  selectFailedRequest: (state: RootState) => Request | undefined;
  /** True if the screen that lists the request's report is open. It may be behind the form. */
  isListOpen: (payload: Request, state: RootState) => boolean;
}

/**
 * One attempt to file a report. `reportsBefore` contains the reports that existed before the attempt, so a match among
 * them isn't the new report.
 */
interface ReportFilingAttempt<Reports, Uploaded> {
  reportsBefore?: Reports;
  photos?: readonly PhotoAsset[];
  uploaded: Uploaded[];
}

/**
 * Creates an epic that files a report only once, even if the response is lost. In that case, it looks for a new report
 * with the same content before a retry and whenever the reports are loaded. If it finds one, the request succeeds
 * without being sent again.
 *
 * The worker may also leave the form during a slow request, not find the report in the list, and file it again. The
 * second request then waits for the first one, and is only sent if the first one has failed. For this, the form must
 * dispatch the reset action when it opens and when it closes.
 *
 * After a lost response, a report with the same content counts as a retry for ten minutes, even in a new form. If the
 * first request succeeded, or the worker has seen its report in the list, the second one is a new report.
 *
 * Use the `reload` option to load the reports when the worker dismisses the error.
 */
export function createReportFilingEpic<Request extends object, Success, Reports, Report extends {id: number}, Uploaded>(
  fileAsyncAction: AsyncActionCreators<Request, Success>,
  loadAsyncAction: Pick<AsyncActionCreators<never, Reports>, 'success'>,
  {
    getPhotos,
    uploadAllPhotos,
    file,
    loadReports,
    findMatchingReports,
    toResponse,
    selectFailedRequest,
    isListOpen,
    ...options
  }: ReportFilingOptions<Request, Success, Reports, Report, Uploaded>,
): AppEpic {
  const sent = new WeakMap<Request, ReportFilingAttempt<Reports, Uploaded>>();

  /** Returns the report that an earlier attempt has created although its response was lost. */
  function findFiled(reports: Reports, payload: Request, state: RootState): Report | undefined {
    const reportsBefore = sent.get(payload)?.reportsBefore;
    if (!reportsBefore) return undefined;
    const known = findMatchingReports(reportsBefore, payload, state).map(({id}) => id);
    return findMatchingReports(reports, payload, state).find(({id}) => !known.includes(id));
  }

  /** `previous` is a failed request that may have filed this report. */
  async function fileReport(payload: Request, serverApi: ServerApi, state: RootState, previous?: Request) {
    let attempt = (previous && sent.get(previous)) ?? {uploaded: []};
    if (attempt.reportsBefore) {
      sent.set(payload, attempt);
      const filed = findFiled(await loadReports(serverApi, payload), payload, state);
      if (filed) return toResponse(filed, payload);
    } else {
      // If the connection fails here, stop before uploading photos. Otherwise, a retry couldn't detect whether this
      // attempt was processed, and both would upload photos at the same time.
      const reportsBefore = await loadReports(serverApi, payload).catch(returnIfServerRejected(undefined));
      attempt = {...attempt, reportsBefore};
    }
    const photos = getPhotos(payload);
    if (attempt.photos !== photos) attempt = {...attempt, photos, uploaded: await uploadAllPhotos(serverApi, photos)};
    sent.set(payload, attempt);
    return file(serverApi, payload, attempt.uploaded);
  }

  /** Compares everything except the photos, because the worker has to take them again. */
  const isSameReport = (one: Request, other: Request) =>
    isEqualWith(one, other, (a, b) => (a === getPhotos(one) && b === getPhotos(other)) || undefined);

  const fileEpic: AppEpic = (action$, state$, dependencies) => {
    const reset$ = action$.pipe(ofAction(...fileAsyncAction.resetOn));
    /**
     * Requests whose reports the worker may not have seen in the list: they are pending, have finished while a form
     * covered the list, or their response was lost.
     */
    const unseen = new Map<Request, Promise<Success>>();

    return createRequestEpic(
      fileAsyncAction,
      (payload, {serverApi}, state, lost) => {
        const [earlier, earlierFiling] = findLast([...unseen], ([request]) => isSameReport(request, payload)) ?? [];
        // If the worker has changed the form since the lost request, `lost` is a different report. The reports before
        // `lost` may then already contain this one.
        const fileNow = () => fileReport(payload, serverApi, state, earlier ?? lost);
        // A dialog already shows the earlier error. If only the response was lost, `fileReport` finds the report.
        const filing = earlierFiling?.catch(fileNow) ?? fileNow();
        unseen.set(payload, filing);
        const remove = () => void unseen.delete(payload);
        // After a success, earlier requests with the same content don't need a retry anymore.
        const removeEqual = () =>
          unseen.forEach((_filing, request) => isSameReport(request, payload) && unseen.delete(request));
        const removeWhenSeenOrOld = () => {
          const lostAt = Date.now();
          const seen$ = action$.pipe(
            ofAction(loadAsyncAction.success),
            // The list is also reloaded when the worker dismisses the error on a map, where they can't see it.
            filter(
              ({payload: reports}) => isListOpen(payload, state$.value) && !!findFiled(reports, payload, state$.value),
            ),
            switchMap(() => reset$),
          );
          // Compare times instead of starting a timer, because Android stops timers while the phone is locked.
          const old$ = reset$.pipe(filter(() => Date.now() - lostAt > RETRY_PERIOD_MS));
          merge(seen$, old$).pipe(take(1)).subscribe(remove);
        };
        // Keep the request until a form opens or closes. Until then, an open form may cover the updated list.
        filing.then(
          () => reset$.pipe(take(1)).subscribe(removeEqual),
          error => (isResponseLost(error) ? removeWhenSeenOrOld() : remove()),
        );
        return filing;
      },
      options,
    )(action$, state$, dependencies);
  };

  const findFiledEpic: AppEpic = (action$, state$) =>
    action$.pipe(
      ofAction(loadAsyncAction.success),
      mergeMap(({payload: reports}) => {
        const payload = selectFailedRequest(state$.value);
        const filed = payload && findFiled(reports, payload, state$.value);
        if (!filed) return [];
        // The form now shows that the report was filed, so the next one with the same content is new.
        sent.delete(payload);
        return [fileAsyncAction.success(toResponse(filed, payload))];
      }),
    );

  return combineEpics(fileEpic, findFiledEpic);
}
