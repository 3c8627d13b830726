import {HttpClientError} from '../../http/HttpClientError';
import {createUnsettledLogs, fetchAfterPendingLogs, sendSparePartLogInOrder} from './sparePartLogs';

const reportItem = {item_id: 'P', item_code: 'c', item_name: 'P', item_tag: 't'};
const connectionError = new HttpClientError.RequestError('cut');
let logs = createUnsettledLogs();
let stored: number;
beforeEach(() => {
  logs = createUnsettledLogs();
  stored = 1;
});

const getReport = async () => ({items: [{...reportItem, quantity: stored}]});
/** Creates a test step in which the worker changes a stale count from `from` to `quantity`. */
const createLogStep = (isStored: boolean, error?: Error) => (from: number, quantity: number) => async () => {
  const send = async ({items}: {items: {quantity: number}[]}) => {
    if (isStored) stored = items[0]!.quantity;
    if (error) throw error;
  };
  const items = [{...reportItem, quantity, difference: quantity - from, isStale: true}];
  const log = sendSparePartLogInOrder(logs, 'A', {items}, {getReport, send});
  await (error ? expect(log).rejects.toBe(error) : log);
};
const logSucceeds = createLogStep(true);
const responseIsLost = createLogStep(true, connectionError);
const requestIsLost = createLogStep(false, connectionError);
const logIsRejected = createLogStep(false, new Error('NO'));
const colleagueSetsCount = (count: number) => () => (stored = count);
const reload = () => fetchAfterPendingLogs(logs, 'A', getReport);

it.each<[string, (() => unknown)[], number]>([
  ['retry after the server has processed the log', [responseIsLost(1, 2), logSucceeds(1, 2)], 2],
  ['retry after the log has never reached the server', [requestIsLost(1, 2), logSucceeds(1, 2)], 2],
  ['retry of a removal', [colleagueSetsCount(3), responseIsLost(1, 0), logSucceeds(1, 0)], 2],
  [
    'several retries with different counts',
    [responseIsLost(1, 3), requestIsLost(1, 2), logIsRejected(1, 4), logSucceeds(1, 2)],
    2,
  ],
  ['adding a part on a screen that already shows the lost log', [responseIsLost(1, 2), logSucceeds(2, 3)], 3],
  [
    'removing a part on a screen that shows a log which never reached the server',
    [requestIsLost(1, 2), logSucceeds(2, 1)],
    1,
  ],
  ['colleague adds parts before the lost log', [colleagueSetsCount(6), responseIsLost(1, 2), logSucceeds(1, 2)], 7],
  ['colleague adds parts after the lost log', [responseIsLost(1, 2), colleagueSetsCount(6), logSucceeds(1, 2)], 6],
  ['colleague adds parts after a lost removal', [responseIsLost(1, 0), colleagueSetsCount(4), logSucceeds(1, 0)], 4],
  ['colleague adds a part after a reload', [requestIsLost(1, 2), reload, colleagueSetsCount(2), logSucceeds(1, 2)], 3],
  ['colleague adds a part after a rejected log', [logIsRejected(1, 2), colleagueSetsCount(2), logSucceeds(1, 2)], 3],
  [
    'colleague adds a part after the retry',
    [requestIsLost(1, 3), logSucceeds(1, 2), colleagueSetsCount(3), logSucceeds(2, 3)],
    4,
  ],
])('counts each part only once: %s', async (_name, steps, expected) => {
  for (const step of steps) await step();
  expect(stored).toBe(expected);
});
