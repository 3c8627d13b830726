/** One file of a report: either at an address or made of a text. */
export interface BugReportAttachment {
  uri?: string;
  string?: string;
  type: string;
  name: string;
  group: 'screenshots' | 'logs' | 'extra';
}
