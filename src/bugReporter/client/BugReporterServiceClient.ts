import type {BugReportAttachment} from './BugReportAttachment';
import type {BugReporterServiceBackend, BugReportParams} from './BugReporterServiceBackend';

export class BugReporterServiceClient {
  constructor(readonly backends: BugReporterServiceBackend[]) {}

  async addBackend(backend: BugReporterServiceBackend): Promise<void> {
    this.backends.push(backend);
  }

  /** Sends a report to all backends in parallel. Returns their links, separated by newlines. */
  async sendReport(description: string, attachments: BugReportAttachment[]): Promise<string> {
    const results = await Promise.all(
      this.backends.map(backend => backend.sendReport({description, attachments, backend: backend.name})),
    );
    return results.map(({reportLink, permalink}) => reportLink ?? permalink ?? '').join('\n');
  }

  /** Sends a report only to the backend named in `params`. Does nothing if there is no such backend. */
  async sendIssueReport(params: BugReportParams): Promise<void> {
    await this.backends.find(({name}) => name === params.backend)?.sendReport(params);
  }
}
