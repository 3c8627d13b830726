import {combineEpics} from 'redux-observable';
import {mergeMap} from 'rxjs';

import {returnIfRejected} from '../../http/isResponseLost';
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
  /** All photos or none: without one, the report is not filed. */
  uploadAllPhotos: (api: ServerApi, photos: readonly PhotoAsset[]) => Promise<Uploaded[]>;
  file: (api: ServerApi, payload: Request, uploaded: Uploaded[]) => Promise<Success>;
  loadReports: (api: ServerApi, payload: Request) => Promise<Reports>;
  /** Those of this worker that hold what the request does. */
  findMatchingReports: (reports: Reports, payload: Request, state: RootState) => Report[];
  toResponse: (report: Report, payload: Request) => Success;
  /** What has failed in the form that is open, and belongs to the loaded reports. */
  selectFailedRequest: (state: RootState) => Request | undefined;
}

/** What went out, and the reports from before it: only one that is not among them can be its own. */
interface SentReport<Reports, Uploaded> {
  reportsBefore?: Reports;
  photos: readonly PhotoAsset[];
  uploaded: Uploaded[];
}

/**
 * Files a report once, also when the answer gets lost: the report that has come since then, and holds the same, is the
 * one. It is looked for whenever the reports are loaded, so let `reload` do that, and before the same is sent again.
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
  const sent = new WeakMap<Request, SentReport<Reports, Uploaded>>();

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
      // Without a connection nothing is sent: a second try would not know its first, and share the line with its photos.
      const reportsBefore =
        lostAttempt?.reportsBefore ?? (await loadReports(serverApi, payload).catch(returnIfRejected(undefined)));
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
