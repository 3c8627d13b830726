import {Text as NativeText, View} from 'react-native';

import * as appKit from './index';
import type * as WholeKit from './uiKitIndex';

it('exports everything that the app loads, and prefers the kit’s components to React Native’s in `typed`', () => {
  // `typed` includes React Native's `SafeAreaView`, which logs a warning when it is accessed. Hide that warning.
  jest.spyOn(console, 'warn').mockImplementation();
  const kit: typeof WholeKit = require('./uiKitIndex');
  expect(kit).toMatchObject(appKit);
  expect(Object.keys(kit.typed)).toHaveLength(27);
  expect({...kit.typed}).toMatchObject({Text: kit.Text, AnimatedImage: kit.AnimatedImage, View});
  expect(kit.typed(NativeText)).toBe(NativeText);
});
