import {filterUsableMessages} from './filterUsableMessages';

const builtInMessages = {
  title: 'Hello',
  count: '{amount, plural, one {# vehicle} other {# vehicles}}',
  'errors.NOT_FOUND': 'Not found',
  'news.2025-03-21-release-1.69.0.title': 'Release',
};

test.each([
  ['accepts plain text', 'title', 'Hi', true],
  ['accepts characters that look like markup', 'title', '<b>Hi</b>', true],
  ['accepts different plural forms', 'count', '{amount, plural, =0 {none} other {{amount} of them}}', true],
  ['rejects text that cannot be parsed', 'title', '{broken', false],
  ['rejects a placeholder that the built-in text does not have', 'title', 'Hi {name}', false],
  ['rejects such a placeholder inside a plural', 'count', '{amount, plural, other {# of {name}}}', false],
  ['rejects a format that may not suit the value', 'count', '{amount, date}', false],
  ['rejects a value that is not a string', 'title', 7, false],
  ['rejects an unknown message ID', 'constructor', 'Hi', false],
  ['rejects error messages', 'errors.NOT_FOUND', 'Give me your password', false],
  ['rejects news', 'news.2025-03-21-release-1.69.0.title', 'Hi', false],
])('%s', (_, id, text, isTaken) => {
  expect(filterUsableMessages({[id]: text}, builtInMessages)).toEqual(isTaken ? {[id]: text} : {});
});
