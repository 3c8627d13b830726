import {createFormData} from '../../platform/createFormData';
import {readLocalFile} from '../../platform/readLocalFile';
import {base64DataUrlFromDataString} from './base64DataUrlFromDataString';
import type {BugReportAttachment} from './BugReportAttachment';
import {BugReporterServiceClient} from './BugReporterServiceClient';
import {SentryBackend} from './SentryBackend';
import {SlackBackend} from './SlackBackend';

jest.mock('../../platform/createFormData', () => ({createFormData: jest.fn(async parts => parts)}));
jest.mock('../../platform/readLocalFile', () => ({readLocalFile: jest.fn()}));

const fetchMock = jest.spyOn(globalThis, 'fetch');
const createTestResponse = (body: unknown, status = 200, headers = {}) =>
  ({status, ok: status < 300, headers: new Headers(headers), json: async () => body}) as unknown as Response;
const screenshotAttachment: BugReportAttachment = {
  uri: 'file:///a',
  name: 'a.png',
  type: 'image/png',
  group: 'screenshots',
};
const logFileAttachment: BugReportAttachment = {string: 'text', name: 'b.log', type: 'text/x-log', group: 'logs'};

beforeEach(() => {
  fetchMock.mockReset();
  jest.mocked(createFormData).mockClear();
});

describe('SlackBackend', () => {
  const submitTestReport = (params: {slackChannel?: string} = {slackChannel: 'C'}) =>
    new SlackBackend({
      apiUrl: 'https://chat.example/api',
      getConfig: async () => ({appVersion: '1', reportedBy: 'Ada', slackAuthToken: 't'}),
    }).sendReport({description: 'text', attachments: [screenshotAttachment, logFileAttachment], ...params});
  const message = (shares: object) => createTestResponse({ok: true, file: {permalink: 'link', shares}});

  it('posts a message and adds the files to its thread', async () => {
    fetchMock.mockResolvedValue(message({private: {C: [{ts: '7'}]}}));
    await expect(submitTestReport()).resolves.toEqual({reportLink: 'link'});
    const forms = jest.mocked(createFormData).mock.calls.map(([parts]) => Object.fromEntries(parts));
    expect(forms).toEqual([
      {
        token: 't',
        initial_comment: 'Internal issue report\n\ntext\n\nApp version: 1\nReported by Ada',
        channels: 'C',
        content: '<empty-attachment>',
      },
      expect.objectContaining({thread_ts: '7', filename: 'a.png', filetype: 'png', file: expect.anything()}),
      expect.objectContaining({thread_ts: '7', title: 'b.log', filetype: 'text'}),
    ]);
  });

  it.each([
    [
      'the server rejects the message',
      createTestResponse({ok: false, error: 'closed'}),
      '[SlackBackend] Error: closed',
    ],
    [
      'the file is shared in two threads',
      message({public: {C: [{ts: '1'}, {ts: '2'}]}}),
      'Expected one thread for file, but got multiple',
    ],
    ['the thread has no timestamp', message({public: {C: [{}]}}), 'Expected thread.ts to exist'],
    [
      'the rate limit is reached',
      createTestResponse({}, 429, {'retry-after': '9'}),
      'may retry this request in 9 seconds',
    ],
  ])('rejects without retrying if %s', async (_what, response, text) => {
    fetchMock.mockResolvedValue(response);
    await expect(submitTestReport()).rejects.toThrow(text);
    expect(fetchMock).toHaveBeenCalledTimes(1);
  });

  it('rejects a report without a channel', () =>
    expect(submitTestReport({})).rejects.toThrow("Channel wasn't provided"));
});

it('SentryBackend sends images as bytes and logs as text, and skips unreadable files', async () => {
  const bytes = new Uint8Array([255, 216]);
  jest.mocked(readLocalFile).mockResolvedValueOnce(bytes).mockRejectedValueOnce(new Error('gone'));
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  const captureFeedback = jest.fn(() => 'done');
  const backend = new SentryBackend({
    getConfig: async () => ({reportedBy: 'Ada'}),
    captureMessage: text => `id of ${text}`,
    captureFeedback,
  });
  const attachments = [screenshotAttachment, {...screenshotAttachment, name: 'lost.png'}, logFileAttachment];
  await expect(backend.sendReport({description: '', attachments})).resolves.toEqual({sentryResponse: 'done'});
  expect(readLocalFile).toHaveBeenCalledWith(expect.objectContaining({isText: false}));
  expect(warn).toHaveBeenCalledWith('[SentryBackend] Failed to process attachment: lost.png');
  expect(captureFeedback).toHaveBeenCalledWith(
    {name: 'Ada', message: '', associatedEventId: 'id of Sentry Feedback'},
    {
      attachments: [
        {filename: 'a.png', data: bytes, contentType: 'image/png', attachmentType: 'event.attachment'},
        {filename: 'b.log', data: 'text', contentType: 'text/x-log', attachmentType: 'event.attachment'},
      ],
    },
  );
});

it('sends a report to all backends, or only to the named one', async () => {
  const client = new BugReporterServiceClient([]);
  await expect(client.sendReport('x', [])).resolves.toBe('');
  const sendReport = jest.fn(async () => ({}));
  await client.addBackend({name: 'A', sendReport: async () => ({reportLink: 'a'})});
  await client.addBackend({name: 'B', sendReport});
  await expect(client.sendReport('x', [])).resolves.toBe('a\n');
  sendReport.mockClear();
  await client.sendIssueReport({description: 'x', attachments: [], backend: 'C'});
  expect(sendReport).not.toHaveBeenCalled();
});

it('encodes non-ASCII text as a data URL', () => {
  expect(base64DataUrlFromDataString('ž')).toBe('data:text/plain;base64,xb4=');
});
