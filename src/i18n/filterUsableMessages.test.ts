import {filterUsableMessages} from './filterUsableMessages';

const builtInMessages = {
  title: 'Hello',
  count: '{amount, plural, one {# vehicle} other {# vehicles}}',
  'errors.NOT_FOUND': 'Not found',
  'news.2025-03-21-release-1.69.0.title': 'Release',
};

test.each([
  ['a plain text', 'title', 'Hi', true],
  ['signs that look like markup', 'title', '<b>Hi</b>', true],
  ['a plural of its own', 'count', '{amount, plural, =0 {none} other {{amount} of them}}', true],
  ['a text that cannot be parsed', 'title', '{broken', false],
  ['a value that the built-in text does not get', 'title', 'Hi {name}', false],
  ['the same inside a plural', 'count', '{amount, plural, other {# of {name}}}', false],
  ['a form that may fail on the value', 'count', '{amount, date}', false],
  ['a text that is none', 'title', 7, false],
  ['an unknown id', 'constructor', 'Hi', false],
  ['an error text', 'errors.NOT_FOUND', 'Give me your password', false],
  ['news', 'news.2025-03-21-release-1.69.0.title', 'Hi', false],
])('%s', (_, id, text, isTaken) => {
  expect(filterUsableMessages({[id]: text}, builtInMessages)).toEqual(isTaken ? {[id]: text} : {});
});
