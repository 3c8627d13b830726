import compact from 'lodash/compact';
import groupBy from 'lodash/groupBy';

import {createFormData} from '../../platform/createFormData';
import {AbortError} from './AbortError';
import {attachmentToFormPart} from './attachmentToFormPart';
import type {BugReportAttachment} from './BugReportAttachment';
import {BugReporterServiceBackend, type BugReportParams} from './BugReporterServiceBackend';
import {getErrorMessage} from './getErrorMessage';
import {promiseRetry} from './promiseRetry';
import {ServiceDeskAttachmentError} from './ServiceDeskAttachmentError';

export interface ServiceDeskConfig {
  /** Complete value of the `Authorization` header. */
  serviceDeskAuthToken: string;
  /** Without a trailing slash. */
  serviceDeskUrl: string;
  serviceDeskId: string;
  requestTypeId: string;
  /** Ticket title. The app's configuration may lack one, but the service desk rejects tickets without a title. */
  title?: string;
  reportedBy: string;
  appVersion: string;
  additionalRequestFieldValues?: {labels?: string[]; [field: string]: unknown};
}

interface ServiceDeskTicketResponse {
  issueId?: string;
  _links?: {agent?: string};
}

interface ServiceDeskUploadResponse {
  temporaryAttachments?: {temporaryAttachmentId?: string}[];
}

const requestRetryOptions = {retries: 3};
/**
 * Timeouts for requests to the service desk. Uploads get more time, because they can be slow on a bad connection. If
 * you change these values, also adjust the timeouts of the Android HTTP client in `HttpClientFactory.kt`.
 */
const JSON_REQUEST_TIMEOUT_MS = 30_000;
const UPLOAD_TIMEOUT_MS = 120_000;

/** Creates a ticket in the operator's service desk for each report. */
export class ServiceDeskBackend extends BugReporterServiceBackend {
  readonly name = 'ServiceDesk';
  private readonly getConfig: () => Promise<ServiceDeskConfig>;
  private config?: ServiceDeskConfig;

  constructor({getConfig}: {getConfig: () => Promise<ServiceDeskConfig>}) {
    super();
    this.getConfig = getConfig;
  }

  async sendReport({
    description,
    attachments,
    additionalLabels = [],
  }: Pick<BugReportParams, 'description' | 'attachments' | 'additionalLabels'>) {
    const config = await this.getConfig();
    this.config = config;
    const {labels = [], ...fields} = config.additionalRequestFieldValues ?? {};
    const request = {
      serviceDeskId: config.serviceDeskId,
      requestTypeId: config.requestTypeId,
      requestFieldValues: {
        summary: config.title,
        description: `${description}\n\nApp version: ${config.appVersion}\nReported by ${config.reportedBy}`,
        ...fields,
        labels: [...labels, ...additionalLabels],
      },
    };
    const {issueId, _links} = await promiseRetry(() => this.createServiceDeskTicket(request), requestRetryOptions);
    if (!issueId) throw new Error('Missing created issueId');
    try {
      await this.attachFileGroupsToTicket(issueId, Object.values(groupBy(attachments, 'group')));
    } catch (error) {
      throw new ServiceDeskAttachmentError(`Failed to attach file(s) to ticket: ${getErrorMessage(error)}`);
    }
    return {reportLink: _links?.agent};
  }

  /**
   * Uploads each group of files in a separate request, all in parallel, and then attaches them in the order of the
   * groups. If an upload fails, attaches the other files before throwing the error.
   */
  async attachFileGroupsToTicket(issueId: string, groups: BugReportAttachment[][]): Promise<void> {
    const errors: unknown[] = [];
    const uploads = await Promise.all(
      groups.map(async (group): Promise<ServiceDeskUploadResponse> => {
        try {
          const form = await createFormData(group.map(attachmentToFormPart));
          return await promiseRetry(() => this.attachFileToServiceDeskTicket(form), requestRetryOptions);
        } catch (error) {
          errors.push(error);
          return {};
        }
      }),
    );
    const ids = compact(
      uploads.flatMap(({temporaryAttachments = []}) => temporaryAttachments.map(file => file.temporaryAttachmentId)),
    );
    if (ids.length) await promiseRetry(() => this.createServiceDeskAttachment(issueId, ids), requestRetryOptions);
    if (errors.length) throw errors[0];
  }

  async createServiceDeskTicket(request: object): Promise<ServiceDeskTicketResponse> {
    return this.post('/request', JSON.stringify(request), {'Content-Type': 'application/json'});
  }

  async attachFileToServiceDeskTicket(form: FormData): Promise<ServiceDeskUploadResponse> {
    const path = `/servicedesk/${this.config?.serviceDeskId}/attachTemporaryFile`;
    // Don't set `Content-Type`: the HTTP client adds it together with the form's boundary.
    return this.post(path, form, {'X-ExperimentalApi': 'opt-in'});
  }

  async createServiceDeskAttachment(issueId: string, temporaryAttachmentIds: string[]): Promise<unknown> {
    return this.post(`/request/${issueId}/attachment`, JSON.stringify({temporaryAttachmentIds, public: true}), {
      'Content-Type': 'application/json',
      'X-ExperimentalApi': 'opt-in',
    });
  }

  async handleResponse<ResponseBody>(response: Response): Promise<ResponseBody> {
    if (response.status === 401) throw new AbortError("Invalid FF value for 'bugReporter.service_desk_token'");
    const body = await response.json();
    if (!response.ok) throw new Error(body?.errorMessage || 'Unknown Service Desk API error');
    return body;
  }

  private async post<ResponseBody>(
    path: string,
    body: string | FormData,
    headers: Record<string, string>,
  ): Promise<ResponseBody> {
    if (!this.config) throw new Error('config not set');
    const {serviceDeskUrl, serviceDeskAuthToken} = this.config;
    const controller = new AbortController();
    const timeout = typeof body === 'string' ? JSON_REQUEST_TIMEOUT_MS : UPLOAD_TIMEOUT_MS;
    const timer = setTimeout(() => controller.abort(), timeout);
    try {
      const response = await fetch(serviceDeskUrl + path, {
        method: 'POST',
        headers: {...headers, 'X-Atlassian-Token': 'no-check', Authorization: serviceDeskAuthToken},
        body,
        signal: controller.signal,
      });
      return await this.handleResponse<ResponseBody>(response);
    } catch (error) {
      throw controller.signal.aborted ? new Error('The service desk does not answer') : error;
    } finally {
      clearTimeout(timer);
    }
  }
}
