import type {BugReportAttachment} from './BugReportAttachment';
import type {BugReporterServiceBackend, BugReportParams} from './BugReporterServiceBackend';

/** Hands reports to its backends. */
export class BugReporterServiceClient {
  constructor(readonly backends: BugReporterServiceBackend[]) {}

  async addBackend(backend: BugReporterServiceBackend): Promise<void> {
    this.backends.push(backend);
  }

  /** Sends to all backends at once. Gives their links, one a line. */
  async sendReport(description: string, attachments: BugReportAttachment[]): Promise<string> {
    const results = await Promise.all(
      this.backends.map(backend => backend.sendReport({description, attachments, backend: backend.name})),
    );
    return results.map(({reportLink, permalink}) => reportLink ?? permalink ?? '').join('\n');
  }

  /** Sends to the named backend alone; without one of that name nothing happens. */
  async sendIssueReport(params: BugReportParams): Promise<void> {
    await this.backends.find(({name}) => name === params.backend)?.sendReport(params);
  }
}
