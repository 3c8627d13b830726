/** File attached to a report. Set either its `uri` or its content as `string`. */
export interface BugReportAttachment {
  uri?: string;
  string?: string;
  type: string;
  name: string;
  group: 'screenshots' | 'logs' | 'extra';
}
