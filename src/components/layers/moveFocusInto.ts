import type {View} from 'react-native';

import {accessibilityTree} from '../../platform/accessibilityTree';
import type {ViewNode} from '../../platform/accessibilityTree.types';

/** Moves keyboard and screen reader focus into a view. Returns a function that moves the focus back. */
export function moveFocusInto(view: View): () => void {
  const node = view as unknown as ViewNode;
  // Do nothing in unit tests, where views have no parent.
  return node.parentElement ? accessibilityTree.moveFocusInto(node) : () => {};
}
