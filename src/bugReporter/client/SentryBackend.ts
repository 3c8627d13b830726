import compact from 'lodash/compact';

import {readLocalFile} from '../../platform/readLocalFile';
import type {BugReportAttachment} from './BugReportAttachment';
import {BugReporterServiceBackend, type BugReportParams} from './BugReporterServiceBackend';

interface SentryAttachment {
  filename: string;
  data: string | Uint8Array;
  contentType: string;
  attachmentType: 'event.attachment';
}

interface SentryFeedback {
  name: string;
  message: string;
  associatedEventId: string;
}

interface SentryBackendOptions {
  getConfig: () => Promise<{reportedBy: string}>;
  /** Records an event in the crash reporter and returns the event's ID. */
  captureMessage: (text: string) => string;
  captureFeedback: (feedback: SentryFeedback, extra: {attachments: SentryAttachment[]}) => unknown;
}

const isTextMimeType = (type: string) => type.startsWith('text/') || type === 'application/json';

async function toSentryAttachment({
  uri,
  string,
  name,
  type,
}: BugReportAttachment): Promise<SentryAttachment | undefined> {
  try {
    const data = uri ? await readLocalFile({uri, name, isText: isTextMimeType(type)}) : string;
    return data === undefined
      ? undefined
      : {filename: name, data, contentType: type, attachmentType: 'event.attachment'};
  } catch {
    // eslint-disable-next-line no-console -- The report is still sent, but without this file.
    console.warn(`[SentryBackend] Failed to process attachment: ${name}`);
    return undefined;
  }
}

/** Sends reports to the crash reporter as user feedback. */
export class SentryBackend extends BugReporterServiceBackend {
  readonly name = 'Sentry';

  constructor(private readonly options: SentryBackendOptions) {
    super();
  }

  async sendReport({description, attachments}: Pick<BugReportParams, 'description' | 'attachments'>) {
    const {getConfig, captureMessage, captureFeedback} = this.options;
    try {
      const {reportedBy} = await getConfig();
      const associatedEventId = captureMessage(description || 'Sentry Feedback');
      const converted = compact(await Promise.all(attachments.map(toSentryAttachment)));
      const feedback = {name: reportedBy, message: description || '', associatedEventId};
      return {sentryResponse: await captureFeedback(feedback, {attachments: converted})};
    } catch (error) {
      throw new Error(`[SentryBackend] Failed to send report: ${error}`);
    }
  }
}
