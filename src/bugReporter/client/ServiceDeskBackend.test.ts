import type {BugReportAttachment} from './BugReportAttachment';
import {ServiceDeskBackend} from './ServiceDeskBackend';

const config = {
  serviceDeskAuthToken: 'desk-1',
  serviceDeskUrl: 'https://desk.example',
  serviceDeskId: '2',
  requestTypeId: '7',
  title: 'Bug',
  reportedBy: 'Ada Moss',
  appVersion: '1.0 (3)',
  additionalRequestFieldValues: {labels: ['app'], components: [{name: 'App'}]},
};
const createTestAttachment = (name: string, group: BugReportAttachment['group']) => ({
  uri: `file:///${name}`,
  name,
  group,
  type: 'x/y',
});

const fetchMock = jest.spyOn(globalThis, 'fetch');
const createTestResponse = (body: unknown, status = 200) =>
  ({status, ok: status < 300, json: async () => body}) as unknown as Response;
const getRequestPaths = () => fetchMock.mock.calls.map(([url]) => String(url).replace(config.serviceDeskUrl, ''));

beforeEach(() => {
  jest.useFakeTimers();
  fetchMock.mockReset();
});
afterAll(() => jest.useRealTimers());

const submitTestReport = (attachments: BugReportAttachment[] = []) =>
  new ServiceDeskBackend({getConfig: async () => config}).sendReport({
    description: 'text',
    attachments,
    additionalLabels: ['x'],
  });

it('sends a report without files in a single request', async () => {
  fetchMock.mockResolvedValue(createTestResponse({issueId: '5', _links: {agent: 'link'}}));
  await expect(submitTestReport()).resolves.toEqual({reportLink: 'link'});
  expect(getRequestPaths()).toEqual(['/request']);
  expect(JSON.parse(String(fetchMock.mock.calls[0]![1]!.body)).requestFieldValues).toEqual({
    summary: 'Bug',
    description: 'text\n\nApp version: 1.0 (3)\nReported by Ada Moss',
    components: [{name: 'App'}],
    labels: ['app', 'x'],
  });
});

it('attaches files in the order of their groups, even if a later upload finishes first', async () => {
  const uploads: ((response: Response) => void)[] = [];
  fetchMock.mockImplementation(async url => {
    if (String(url).endsWith('attachTemporaryFile')) return new Promise(resolve => uploads.push(resolve));
    return createTestResponse({issueId: '5'});
  });
  const sent = submitTestReport([
    createTestAttachment('a', 'screenshots'),
    createTestAttachment('c', 'extra'),
    createTestAttachment('b', 'screenshots'),
  ]);
  await jest.advanceTimersByTimeAsync(0);
  expect(uploads).toHaveLength(2);
  uploads[1]!(createTestResponse({temporaryAttachments: [{temporaryAttachmentId: 'c'}]}));
  await jest.advanceTimersByTimeAsync(0);
  uploads[0]!(
    createTestResponse({temporaryAttachments: [{temporaryAttachmentId: 'a'}, {}, {temporaryAttachmentId: 'b'}]}),
  );
  await sent;
  expect(getRequestPaths().at(-1)).toBe('/request/5/attachment');
  expect(JSON.parse(String(fetchMock.mock.lastCall![1]!.body))).toEqual({
    temporaryAttachmentIds: ['a', 'b', 'c'],
    public: true,
  });
});

it('attaches the screenshot and reports the error if the other files cannot be uploaded', async () => {
  fetchMock
    .mockResolvedValueOnce(createTestResponse({issueId: '5'}))
    .mockResolvedValueOnce(createTestResponse({temporaryAttachments: [{temporaryAttachmentId: 'a'}]}))
    .mockResolvedValueOnce(createTestResponse({}, 401))
    .mockResolvedValueOnce(createTestResponse({}));
  const attachments = [createTestAttachment('a', 'screenshots'), createTestAttachment('b', 'extra')];
  await expect(submitTestReport(attachments)).rejects.toThrow('Failed to attach file(s) to ticket');
  expect(getRequestPaths().at(-1)).toBe('/request/5/attachment');
  expect(JSON.parse(String(fetchMock.mock.lastCall![1]!.body)).temporaryAttachmentIds).toEqual(['a']);
});

it.each([
  ['the service desk returns an error message', createTestResponse({errorMessage: 'busy'}, 500), 4, 'busy'],
  [
    'the service desk returns an error without a message',
    createTestResponse({}, 500),
    4,
    'Unknown Service Desk API error',
  ],
  ['the token is invalid', createTestResponse({}, 401), 1, "Invalid FF value for 'bugReporter.service_desk_token'"],
  ['the response contains no issue ID', createTestResponse({}), 1, 'Missing created issueId'],
])('rejects if %s', async (_what, response, requests, message) => {
  fetchMock.mockResolvedValue(response);
  const sent = expect(submitTestReport([createTestAttachment('a', 'extra')])).rejects.toThrow(message);
  await jest.advanceTimersByTimeAsync(7000);
  await sent;
  expect(getRequestPaths()).toEqual(Array(requests).fill('/request'));
});

it('times out and retries if there is no response', async () => {
  fetchMock.mockImplementation(
    (_url, init) => new Promise((_resolve, reject) => (init!.signal!.onabort = () => reject(new Error('Aborted')))),
  );
  const sent = expect(submitTestReport()).rejects.toThrow('The service desk does not answer');
  await jest.advanceTimersByTimeAsync(4 * 30_000 + 7000);
  await sent;
  expect(getRequestPaths()).toHaveLength(4);
});
