import {Text as NativeText, View} from 'react-native';

import * as appKit from './index';
import type * as WholeKit from './uiKitIndex';

it('offers all that the app loads, and typed forms in which the kit’s components stand before the platform’s', () => {
  // React Native warns when its SafeAreaView is read.
  jest.spyOn(console, 'warn').mockImplementation();
  const kit: typeof WholeKit = require('./uiKitIndex');
  expect(kit).toMatchObject(appKit);
  expect(Object.keys(kit.typed)).toHaveLength(27);
  expect({...kit.typed}).toMatchObject({Text: kit.Text, AnimatedImage: kit.AnimatedImage, View});
  expect(kit.typed(NativeText)).toBe(NativeText);
});
