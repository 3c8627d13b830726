import {Linking} from 'react-native';

import {openExternalLink} from './openExternalLink';

it.each([
  ['https://example.com/a', true],
  ['mailto:lead@example.com', true],
  ['tel:+3706000', true],
  ['javascript:alert(1)', false],
  ['intent://scan/#Intent;end', false],
  ['file:///data/secrets', false],
])('%s is opened: %s', (href, isOpened) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true);
  openExternalLink(href);
  expect(openURL).toHaveBeenCalledTimes(isOpened ? 1 : 0);
});
