import {HttpClientError} from '../../http/HttpClientError';
import {SparePartLogs} from './sparePartLogs';

const sparePartReportItem = {item_id: 'P', item_code: 'c', item_name: 'P', item_tag: 't'};
const connectionError = new HttpClientError.RequestError('cut');
let logs: SparePartLogs;
let stored: number;
beforeEach(() => {
  logs = new SparePartLogs();
  stored = 1;
});

const getReport = async () => ({items: [{...sparePartReportItem, quantity: stored}]});
/** Creates a test step in which the worker changes a stale count from `from` to `quantity`. */
const createLogSender = (isStored: boolean, error?: Error) => (from: number, quantity: number) => async () => {
  const send = async ({items}: {items: {quantity: number}[]}) => {
    if (isStored) stored = items[0]!.quantity;
    if (error) throw error;
  };
  const items = [{...sparePartReportItem, quantity, difference: quantity - from, isStale: true}];
  const log = logs.sendInOrder('A', {items}, {getReport, send});
  await (error ? expect(log).rejects.toBe(error) : log);
};
const sendLogSuccessfully = createLogSender(true);
const sendLogWithLostResponse = createLogSender(true, connectionError);
const sendLogWithLostRequest = createLogSender(false, connectionError);
const sendRejectedLog = createLogSender(false, new Error('NO'));
const setCountAsColleague = (count: number) => () => (stored = count);
const reload = () => logs.fetchCounts('A', getReport);

it.each<[string, (() => unknown)[], number]>([
  ['retry after the server has processed the log', [sendLogWithLostResponse(1, 2), sendLogSuccessfully(1, 2)], 2],
  ['retry after the log has never reached the server', [sendLogWithLostRequest(1, 2), sendLogSuccessfully(1, 2)], 2],
  ['retry of a removal', [setCountAsColleague(3), sendLogWithLostResponse(1, 0), sendLogSuccessfully(1, 0)], 2],
  [
    'several retries with different counts',
    [sendLogWithLostResponse(1, 3), sendLogWithLostRequest(1, 2), sendRejectedLog(1, 4), sendLogSuccessfully(1, 2)],
    2,
  ],
  [
    'adding a part on a screen that already shows the lost log',
    [sendLogWithLostResponse(1, 2), sendLogSuccessfully(2, 3)],
    3,
  ],
  [
    'removing a part on a screen that shows a log which never reached the server',
    [sendLogWithLostRequest(1, 2), sendLogSuccessfully(2, 1)],
    1,
  ],
  [
    'colleague adds parts before the lost log',
    [setCountAsColleague(6), sendLogWithLostResponse(1, 2), sendLogSuccessfully(1, 2)],
    7,
  ],
  [
    'colleague adds parts after the lost log',
    [sendLogWithLostResponse(1, 2), setCountAsColleague(6), sendLogSuccessfully(1, 2)],
    6,
  ],
  [
    'colleague adds parts after a lost removal',
    [sendLogWithLostResponse(1, 0), setCountAsColleague(4), sendLogSuccessfully(1, 0)],
    4,
  ],
  [
    'colleague adds a part after a reload',
    [sendLogWithLostRequest(1, 2), reload, setCountAsColleague(2), sendLogSuccessfully(1, 2)],
    3,
  ],
  [
    'colleague adds a part after a rejected log',
    [sendRejectedLog(1, 2), setCountAsColleague(2), sendLogSuccessfully(1, 2)],
    3,
  ],
  [
    'colleague adds a part after the retry',
    [sendLogWithLostRequest(1, 3), sendLogSuccessfully(1, 2), setCountAsColleague(3), sendLogSuccessfully(2, 3)],
    4,
  ],
])('counts each part only once: %s', async (_name, steps, expected) => {
  for (const step of steps) await step();
  expect(stored).toBe(expected);
});
