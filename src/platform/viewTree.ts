import {AccessibilityInfo, type HostInstance} from 'react-native';

import type {ViewTree} from './viewTree.types';

type HostView = HostInstance & {readonly tagName: string};

export const viewTree: ViewTree = {
  // The navigation itself hides screens that are covered, and the closed menu.
  isOutermost: view => (view as unknown as HostView).tagName.includes('Screen'),
  isReachable: () => true,
  setReachable(view, isReachable) {
    (view as unknown as HostView).setNativeProps({
      // What is inside then stays in the window when the view opens again.
      collapsable: false,
      importantForAccessibility: isReachable ? 'auto' : 'no-hide-descendants',
    });
  },
  moveFocusInto(view) {
    AccessibilityInfo.sendAccessibilityEvent(view as unknown as HostView, 'focus');
    // The screen reader goes back by itself.
    return () => {};
  },
  watchChildren: () => () => {},
};
