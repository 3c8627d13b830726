import sample from 'lodash/sample';
import times from 'lodash/times';

import type {BugReportAttachment} from './BugReportAttachment';

const LOWERCASE_LETTERS = 'abcdefghijklmnopqrstuvwxyz';
const createRandomId = () => times(10, () => sample(LOWERCASE_LETTERS)).join('');

interface AttachmentSources {
  screenshotUris?: string[];
  logFilePaths?: string[];
  reduxStoreState?: object;
  deviceInfo?: object;
}

const createJsonAttachment = (name: string, content: object): BugReportAttachment => ({
  string: JSON.stringify(content, null, 2),
  type: 'application/json',
  name: `${name}-${createRandomId()}.json`,
  group: 'extra',
});

/** Creates the files attached to a report: screenshots, logs, the Redux state and device information. */
export const createAttachments = ({
  screenshotUris = [],
  logFilePaths = [],
  reduxStoreState,
  deviceInfo,
}: AttachmentSources): BugReportAttachment[] => [
  ...screenshotUris.map((uri, index) => ({
    uri,
    type: 'image/png',
    name: `screenshot-${index + 1}-${createRandomId()}.png`,
    group: 'screenshots' as const,
  })),
  ...logFilePaths.map((uri, index) => ({
    uri,
    type: 'text/plain',
    name: `log-${index + 1}-${createRandomId()}.txt`,
    group: 'logs' as const,
  })),
  ...(reduxStoreState ? [createJsonAttachment('redux-store', reduxStoreState)] : []),
  ...(deviceInfo ? [createJsonAttachment('device-info', deviceInfo)] : []),
];
