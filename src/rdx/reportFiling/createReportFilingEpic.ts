import {combineEpics} from 'redux-observable';
import {mergeMap} from 'rxjs';

import {returnIfServerRejected} from '../../http/isResponseLost';
import type {PhotoAsset} from '../../utils/photos/PhotoAsset';
import type {EpicDependencies} from '../epicDependencies';
import type {AsyncActionCreators} from '../helpers/actions';
import {type AppEpic, createRequestEpic, ofAction, type RequestEpicOptions} from '../helpers/epics';
import type {RootState} from '../rootState';

type ServerApi = EpicDependencies['serverApi'];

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
}

/**
 * One attempt to file a report. `reportsBefore` contains the reports that existed before the attempt, so a match among
 * them isn't the new report.
 */
interface ReportFilingAttempt<Reports, Uploaded> {
  reportsBefore?: Reports;
  photos: readonly PhotoAsset[];
  uploaded: Uploaded[];
}

/**
 * Creates an epic that files a report only once, even if the response is lost. In that case, it looks for a new report
 * with the same content before a retry and whenever the reports are loaded. If it finds one, the request succeeds
 * without being sent again.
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
    ...options
  }: ReportFilingOptions<Request, Success, Reports, Report, Uploaded>,
): AppEpic {
  const sent = new WeakMap<Request, ReportFilingAttempt<Reports, Uploaded>>();

  function findFiled(reports: Reports, payload: Request, state: RootState): {response: Success} | undefined {
    const reportsBefore = sent.get(payload)?.reportsBefore;
    if (!reportsBefore) return undefined;
    const known = findMatchingReports(reportsBefore, payload, state).map(({id}) => id);
    const report = findMatchingReports(reports, payload, state).find(({id}) => !known.includes(id));
    return report && {response: toResponse(report, payload)};
  }

  const fileEpic = createRequestEpic(
    fileAsyncAction,
    async (payload, {serverApi}, state, lost) => {
      const lostAttempt = lost && sent.get(lost);
      if (lostAttempt) {
        sent.set(payload, lostAttempt);
        const filed = findFiled(await loadReports(serverApi, payload), payload, state);
        if (filed) return filed.response;
      }
      const photos = getPhotos(payload);
      // If the connection fails here, stop before uploading photos. Otherwise, a retry couldn't detect whether this
      // attempt was processed, and both would upload photos at the same time.
      const reportsBefore =
        lostAttempt?.reportsBefore ?? (await loadReports(serverApi, payload).catch(returnIfServerRejected(undefined)));
      const uploaded = lostAttempt?.photos === photos ? lostAttempt.uploaded : await uploadAllPhotos(serverApi, photos);
      sent.set(payload, {reportsBefore, photos, uploaded});
      return file(serverApi, payload, uploaded);
    },
    options,
  );

  const findFiledEpic: AppEpic = (action$, state$) =>
    action$.pipe(
      ofAction(loadAsyncAction.success),
      mergeMap(({payload: reports}) => {
        const payload = selectFailedRequest(state$.value);
        const filed = payload && findFiled(reports, payload, state$.value);
        return filed ? [fileAsyncAction.success(filed.response)] : [];
      }),
    );

  return combineEpics(fileEpic, findFiledEpic);
}
