import {createFormData} from '../../platform/createFormData';
import type {FormPart} from '../../platform/createFormData.types';
import {AbortError} from './AbortError';
import {attachmentToFormPart} from './attachmentToFormPart';
import type {BugReportAttachment} from './BugReportAttachment';
import {BugReporterServiceBackend, type BugReportParams} from './BugReporterServiceBackend';
import {promiseRetry} from './promiseRetry';

export interface SlackConfig {
  title?: string;
  appVersion: string;
  reportedBy: string;
  slackAuthToken?: string;
}

interface SlackBackendOptions {
  getConfig: () => Promise<SlackConfig>;
  /** Base URL of the messaging service's API, without a trailing slash. */
  apiUrl: string;
}

type FileSharesByChannel = Record<string, {ts?: string}[] | undefined>;

interface SlackUploadResponse {
  ok?: boolean;
  error?: string;
  file?: {permalink?: string; shares?: {private?: FileSharesByChannel; public?: FileSharesByChannel}};
}

const slackFileTypeByMimeType: Record<string, string | undefined> = {'image/png': 'png', 'application/json': 'json'};

const toNonEmptyFormFields = (fields: Record<string, string | undefined>): FormPart[] =>
  Object.entries(fields).flatMap(([name, value]) => (value ? [[name, value]] : []));

function throwIfUploadFailed(upload: SlackUploadResponse): SlackUploadResponse {
  if (upload.ok === false) throw new Error(`[SlackBackend] Error: ${upload.error}`);
  return upload;
}

/** Returns the timestamp of the report's message. The messaging service uses it as the ID of the message's thread. */
function getThreadTimestamp({file}: SlackUploadResponse, channel: string): string {
  const shares = file?.shares?.private?.[channel] ?? file?.shares?.public?.[channel];
  if (shares?.length !== 1) throw new Error('[SlackBackend] Expected one thread for file, but got multiple');
  const {ts} = shares[0]!;
  if (!ts) throw new Error('[SlackBackend] Expected thread.ts to exist');
  return ts;
}

/** Posts a report to a channel of the messaging service, then adds the report's files to the message's thread. */
export class SlackBackend extends BugReporterServiceBackend {
  readonly name = 'Slack';
  private config?: SlackConfig;

  constructor(private readonly options: SlackBackendOptions) {
    super();
  }

  async sendReport({
    description,
    attachments,
    slackChannel: channel,
    slackInitialAttachment,
  }: Pick<BugReportParams, 'description' | 'attachments' | 'slackChannel' | 'slackInitialAttachment'>) {
    const config = await this.options.getConfig();
    this.config = config;
    if (!channel) throw new Error("[SlackBackend] Channel wasn't provided, but is required");
    const comment = [
      config.title || 'Internal issue report',
      ...(description ? [description] : []),
      `App version: ${config.appVersion}\nReported by ${config.reportedBy}`,
    ];
    const fields = toNonEmptyFormFields({initial_comment: comment.join('\n\n'), channels: channel});
    const content: FormPart = slackInitialAttachment
      ? attachmentToFormPart(slackInitialAttachment)
      : ['content', '<empty-attachment>'];
    const message = throwIfUploadFailed(await promiseRetry(() => this.upload([...fields, content]), {retries: 1}));
    await Promise.all(attachments.map(file => this.uploadToThread(file, channel, message)));
    return {reportLink: message.file?.permalink};
  }

  async handleResponse(response: Response): Promise<SlackUploadResponse> {
    if (response.status === 429) {
      const seconds = response.headers.get('retry-after');
      throw new AbortError(`Rate-limit has been reached, may retry this request in ${seconds} seconds`);
    }
    const body = await response.json();
    if (!response.ok) throw new Error(body?.error || 'Unknown API error');
    return body;
  }

  private async uploadToThread(file: BugReportAttachment, channel: string, message: SlackUploadResponse) {
    const fields = toNonEmptyFormFields({
      title: file.name,
      channels: channel,
      filename: file.name,
      thread_ts: getThreadTimestamp(message, channel),
      filetype: slackFileTypeByMimeType[file.type] ?? 'text',
    });
    throwIfUploadFailed(await this.upload([...fields, attachmentToFormPart(file)]));
  }

  private async upload(parts: FormPart[]): Promise<SlackUploadResponse> {
    const token = toNonEmptyFormFields({token: this.config?.slackAuthToken});
    const body = await createFormData([...token, ...parts]);
    return this.handleResponse(await fetch(`${this.options.apiUrl}/files.upload`, {method: 'POST', body}));
  }
}
