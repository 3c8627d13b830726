import {combineEpics} from 'redux-observable';
import {mergeMap} from 'rxjs';

import {ifRefused} from '../../http/isAnswerLost';
import type {PhotoAsset} from '../../utils/photos/PhotoAsset';
import type {EpicDependencies} from '../epicDependencies';
import type {AsyncActionCreators} from '../helpers/actions';
import {type AppEpic, createRequestEpic, ofAction, type RequestEpicOptions} from '../helpers/epics';
import type {RootState} from '../rootState';

type ServerApi = EpicDependencies['serverApi'];

interface ReportFiling<Request, Success, Reports, Report, Uploaded> extends RequestEpicOptions<Request, Success> {
  getPhotos: (payload: Request) => readonly PhotoAsset[];
  /** All photos or none: without one, the report is not filed. */
  upload: (api: ServerApi, photos: readonly PhotoAsset[]) => Promise<Uploaded[]>;
  file: (api: ServerApi, payload: Request, uploaded: Uploaded[]) => Promise<Success>;
  loadReports: (api: ServerApi, payload: Request) => Promise<Reports>;
  /** Those of this worker that hold what the request does. */
  findSame: (reports: Reports, payload: Request, state: RootState) => Report[];
  toAnswer: (report: Report, payload: Request) => Success;
  /** What has failed in the form that is open, and belongs to the loaded reports. */
  selectFailedRequest: (state: RootState) => Request | undefined;
}

/** What went out, and the reports from before it: only one that is not among them can be its own. */
interface Sent<Reports, Uploaded> {
  before?: Reports;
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
    upload,
    file,
    loadReports,
    findSame,
    toAnswer,
    selectFailedRequest,
    ...options
  }: ReportFiling<Request, Success, Reports, Report, Uploaded>,
): AppEpic {
  const sent = new WeakMap<Request, Sent<Reports, Uploaded>>();

  function findFiled(reports: Reports, payload: Request, state: RootState): {answer: Success} | undefined {
    const before = sent.get(payload)?.before;
    if (!before) return undefined;
    const known = findSame(before, payload, state).map(({id}) => id);
    const report = findSame(reports, payload, state).find(({id}) => !known.includes(id));
    return report && {answer: toAnswer(report, payload)};
  }

  const fileEpic = createRequestEpic(
    fileAsyncAction,
    async (payload, {serverApi}, state, lost) => {
      const first = lost && sent.get(lost);
      if (first) {
        sent.set(payload, first);
        const filed = findFiled(await loadReports(serverApi, payload), payload, state);
        if (filed) return filed.answer;
      }
      const photos = getPhotos(payload);
      // Without a connection nothing is sent: a second try would not know its first, and share the line with its photos.
      const before = first?.before ?? (await loadReports(serverApi, payload).catch(ifRefused(undefined)));
      const uploaded = first?.photos === photos ? first.uploaded : await upload(serverApi, photos);
      sent.set(payload, {before, photos, uploaded});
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
        return filed ? [fileAsyncAction.success(filed.answer)] : [];
      }),
    );

  return combineEpics(fileEpic, findFiledEpic);
}
