import {z} from 'zod';

import type {BackendFeature, ExternalServiceCall, ExternalServiceHandler} from '../feature';
import {getNextId} from '../getNextId';
import {BACKEND_ORIGIN} from '../origin';

export interface BugReport {
  issueId: string;
  serviceDeskId: string;
  requestTypeId: string;
  requestFieldValues: Record<string, unknown>;
  /** URLs of the attached files. */
  attachments: string[];
}

const serviceDeskRequestBodySchema = z.object({
  serviceDeskId: z.string(),
  requestTypeId: z.string(),
  requestFieldValues: z.looseObject({summary: z.string().min(1)}),
});
const attachFilesBodySchema = z.object({temporaryAttachmentIds: z.array(z.string()), public: z.boolean()});

const createErrorResponse = (status: number, errorMessage: string) => ({status, body: {errorMessage}});

function createServiceDeskHandler(
  path: string,
  handle: (call: ExternalServiceCall) => ReturnType<ExternalServiceHandler['handle']>,
): ExternalServiceHandler {
  return {
    verb: 'POST',
    path: `/service-desk${path}`,
    handle(call) {
      const token = call.state.charger_flags_with_auth.bugReporter?.service_desk_token;
      return token && call.headers.authorization === token
        ? handle(call)
        : createErrorResponse(401, 'The token is wrong.');
    },
  };
}

/** Simulates the operator's service desk. */
export const bugReports: BackendFeature = {
  seed: () => ({bug_reports: {}}),
  services: [
    createServiceDeskHandler('/request', ({state, body}) => {
      const {success, data} = serviceDeskRequestBodySchema.safeParse(body);
      if (!success) return createErrorResponse(400, 'A request needs a desk, a type and a summary.');
      const issueId = String(getNextId(state.bug_reports));
      state.bug_reports[issueId] = {issueId, ...data, attachments: []};
      return {status: 201, body: {issueId, _links: {agent: `${BACKEND_ORIGIN}/__bug_reports/${issueId}`}}};
    }),
    createServiceDeskHandler('/servicedesk/2/attachTemporaryFile', ({files, keepFile}) => {
      const received = files.filter(({name}) => name === 'file');
      if (!received.length) return createErrorResponse(400, 'There is no file.');
      const temporaryAttachments = received.map(file => ({temporaryAttachmentId: String(keepFile(file).id)}));
      return {status: 201, body: {temporaryAttachments}};
    }),
    createServiceDeskHandler('/request/{issueId}/attachment', ({state, params, body, findFileUrl}) => {
      const {success, data} = attachFilesBodySchema.safeParse(body);
      if (!success) return createErrorResponse(400, 'The ids of the files are missing.');
      const report = state.bug_reports[params.issueId!];
      const urls = data.temporaryAttachmentIds.flatMap(id => findFileUrl(Number(id)) ?? []);
      if (!report || urls.length < data.temporaryAttachmentIds.length) return createErrorResponse(404, 'Not found.');
      report.attachments.push(...urls);
      return {status: 201, body: {}};
    }),
  ],
  /** Lets developers view a bug report as the service desk received it, for example at /__bug_reports/1. */
  pages: {
    '/__bug_reports/': (issueId, state) => {
      const report = state.bug_reports[issueId];
      return report && {type: 'application/json; charset=utf-8', content: JSON.stringify(report, null, 2)};
    },
  },
};
