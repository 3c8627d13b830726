import {createIntl} from 'react-intl';

import {formatUserFullName} from './formatUserFullName';

const {formatMessage} = createIntl({locale: 'en-US', messages: {[$tk.global.userId]: 'User #{userId}'}});

test.each([
  [{first_name: 'Ana', last_name: 'Berg', id: 42}, 'Ana Berg'],
  [{last_name: 'Berg'}, 'Berg'],
  [{first_name: ' ', id: 42}, 'User #42'],
  [{}, 'User #'],
])('formats the name of %j as "%s"', (user, expected) =>
  expect(formatUserFullName(user, formatMessage)).toBe(expected),
);
