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
/** The worker changes an old count from one number to another. */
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
  ['a second try of a log that was done', [responseIsLost(1, 2), logSucceeds(1, 2)], 2],
  ['a second try of one that was not', [requestIsLost(1, 2), logSucceeds(1, 2)], 2],
  ['a second try to take a piece away', [colleagueSetsCount(3), responseIsLost(1, 0), logSucceeds(1, 0)], 2],
  ['many tries', [responseIsLost(1, 3), requestIsLost(1, 2), logIsRejected(1, 4), logSucceeds(1, 2)], 2],
  ['one more on a screen that shows the lost one', [responseIsLost(1, 2), logSucceeds(2, 3)], 3],
  ['one less on a screen that shows what never arrived', [requestIsLost(1, 2), logSucceeds(2, 1)], 1],
  ["a colleague's parts before the lost log", [colleagueSetsCount(6), responseIsLost(1, 2), logSucceeds(1, 2)], 7],
  ["a colleague's parts after it", [responseIsLost(1, 2), colleagueSetsCount(6), logSucceeds(1, 2)], 6],
  ['a colleague who counts the other way', [responseIsLost(1, 0), colleagueSetsCount(4), logSucceeds(1, 0)], 4],
  ["a colleague's part after a reload", [requestIsLost(1, 2), reload, colleagueSetsCount(2), logSucceeds(1, 2)], 3],
  ["a colleague's part after a refusal", [logIsRejected(1, 2), colleagueSetsCount(2), logSucceeds(1, 2)], 3],
  [
    "a colleague's part after the second try",
    [requestIsLost(1, 3), logSucceeds(1, 2), colleagueSetsCount(3), logSucceeds(2, 3)],
    4,
  ],
])('books each piece once: %s', async (_name, steps, expected) => {
  for (const step of steps) await step();
  expect(stored).toBe(expected);
});
