import type {BugReportAttachment} from './BugReportAttachment';

export interface BugReportParams {
  description: string;
  attachments: BugReportAttachment[];
  /** Name of the backend that receives the report. */
  backend: string;
  /** Added to the labels from the service desk's configuration. */
  additionalLabels?: string[];
  /** Channel where the messaging service posts the report. */
  slackChannel?: string;
  /** File attached to the report's message. All other files are posted in the message's thread. */
  slackInitialAttachment?: BugReportAttachment;
}

/** Result of sending a report. Each backend sets only the fields that it supports. */
export interface BugReportResult {
  reportLink?: string;
  permalink?: string;
  sentryResponse?: unknown;
}

/**
 * Sends reports to one service. Implementations must load their configuration for each report, because it may have
 * changed since the last one.
 */
export abstract class BugReporterServiceBackend {
  abstract readonly name: string;
  abstract sendReport(params: BugReportParams): Promise<BugReportResult>;
}
