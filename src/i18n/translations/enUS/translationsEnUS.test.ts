import {parse} from '@formatjs/icu-messageformat-parser';

import {flattenMessages} from '../../flattenMessages';
import {translationsEnUS} from './translationsEnUS';

test('contains only messages that can be parsed', () => {
  const broken = Object.entries(flattenMessages(translationsEnUS)).filter(([, text]) => {
    try {
      return !parse(text, {ignoreTag: true});
    } catch {
      return true;
    }
  });
  expect(broken).toEqual([]);
});
