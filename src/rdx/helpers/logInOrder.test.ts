import {HttpClientError} from '../../http/HttpClientError';
import {askAfterCalls, createLogs, logInOrder} from './logInOrder';

const line = {item_id: 'P', item_code: 'c', item_name: 'P', item_tag: 't'};
const cut = new HttpClientError.RequestError('cut');
let logs = createLogs();
let stored: number;
beforeEach(() => {
  logs = createLogs();
  stored = 1;
});

const getReport = async () => ({items: [{...line, quantity: stored}]});
/** The worker changes an old count from one number to another. */
const makePress = (isStored: boolean, error?: Error) => (from: number, quantity: number) => async () => {
  const send = async ({items}: {items: {quantity: number}[]}) => {
    if (isStored) stored = items[0]!.quantity;
    if (error) throw error;
  };
  const items = [{...line, quantity, difference: quantity - from, isOld: true}];
  const log = logInOrder(logs, 'A', {items}, {getReport, send});
  await (error ? expect(log).rejects.toBe(error) : log);
};
const taken = makePress(true);
const unanswered = makePress(true, cut);
const unsent = makePress(false, cut);
const refused = makePress(false, new Error('NO'));
const colleague = (count: number) => () => (stored = count);
const reload = () => askAfterCalls(logs, 'A', getReport);

it.each<[string, (() => unknown)[], number]>([
  ['a second try of a log that was done', [unanswered(1, 2), taken(1, 2)], 2],
  ['a second try of one that was not', [unsent(1, 2), taken(1, 2)], 2],
  ['a second try to take a piece away', [colleague(3), unanswered(1, 0), taken(1, 0)], 2],
  ['many tries', [unanswered(1, 3), unsent(1, 2), refused(1, 4), taken(1, 2)], 2],
  ['one more on a screen that shows the lost one', [unanswered(1, 2), taken(2, 3)], 3],
  ['one less on a screen that shows what never arrived', [unsent(1, 2), taken(2, 1)], 1],
  ["a colleague's parts before the lost log", [colleague(6), unanswered(1, 2), taken(1, 2)], 7],
  ["a colleague's parts after it", [unanswered(1, 2), colleague(6), taken(1, 2)], 6],
  ['a colleague who counts the other way', [unanswered(1, 0), colleague(4), taken(1, 0)], 4],
  ["a colleague's part after a reload", [unsent(1, 2), reload, colleague(2), taken(1, 2)], 3],
  ["a colleague's part after a refusal", [refused(1, 2), colleague(2), taken(1, 2)], 3],
  ["a colleague's part after the second try", [unsent(1, 3), taken(1, 2), colleague(3), taken(2, 3)], 4],
])('books each piece once: %s', async (_name, steps, expected) => {
  for (const step of steps) await step();
  expect(stored).toBe(expected);
});
