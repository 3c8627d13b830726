import {AccessibilityInfo, type HostInstance, Keyboard, TextInput} from 'react-native';

import type {AccessibilityTree} from './accessibilityTree.types';

type HostView = HostInstance & {readonly tagName: string};

export const accessibilityTree: AccessibilityTree = {
  // Stop at the screen that contains the dialog. React Navigation already hides everything outside of it from screen
  // readers: covered screens and the closed menu.
  isOutermost: view => (view as unknown as HostView).tagName.includes('Screen'),
  isReachable: () => true,
  setReachable(view, isReachable) {
    (view as unknown as HostView).setNativeProps({
      // Without this, changing `importantForAccessibility` makes Android detach and reattach everything inside the
      // view. That reloads maps and closes the keyboard.
      collapsable: false,
      importantForAccessibility: isReachable ? 'auto' : 'no-hide-descendants',
    });
  },
  moveFocusInto(view) {
    const field = TextInput.State.currentlyFocusedInput();
    // Close the keyboard of a field behind the view, because it would cover the lower half of the view.
    if (field && !(view as unknown as HostView).contains(field)) Keyboard.dismiss();
    AccessibilityInfo.sendAccessibilityEvent(view as unknown as HostView, 'focus');
    // Nothing to restore, because Android's screen reader restores the focus itself.
    return () => {};
  },
  watchChildren: () => () => {},
};
