import {AccessibilityInfo, type HostInstance, Keyboard, TextInput} from 'react-native';

import {accessibilityTree} from './accessibilityTree';
import type {ViewNode} from './accessibilityTree.types';

it.each([
  ['closes the keyboard of a field behind the new layer', false],
  ['keeps the keyboard of a field inside the layer', true],
])('%s', (_title, isInside) => {
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({} as HostInstance);
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockReset();
  jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation();
  accessibilityTree.moveFocusInto({contains: () => isInside} as unknown as ViewNode);
  expect(dismiss).toHaveBeenCalledTimes(isInside ? 0 : 1);
});
