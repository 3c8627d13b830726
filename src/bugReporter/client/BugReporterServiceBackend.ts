import type {BugReportAttachment} from './BugReportAttachment';

export interface BugReportParams {
  description: string;
  attachments: BugReportAttachment[];
  /** The name of the backend that is meant. */
  backend: string;
  /** Added to the service desk's configured labels. */
  additionalLabels?: string[];
  /** Where the messaging service posts the report. */
  slackChannel?: string;
  /** The file of the first message there. */
  slackInitialAttachment?: BugReportAttachment;
}

/** What a backend tells of a report that it has taken. */
export interface BugReportResult {
  reportLink?: string;
  permalink?: string;
  sentryResponse?: unknown;
}

/** Takes reports. Its configuration is read afresh at the start of every send. */
export abstract class BugReporterServiceBackend {
  abstract readonly name: string;
  abstract sendReport(params: BugReportParams): Promise<BugReportResult>;
}
