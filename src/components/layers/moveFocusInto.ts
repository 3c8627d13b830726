import type {View} from 'react-native';

import {viewTree} from '../../platform/viewTree';
import type {ViewNode} from '../../platform/viewTree.types';

/** Moves keyboard and screen reader focus into a view. Returns a function that moves the focus back. */
export function moveFocusInto(view: View): () => void {
  const node = view as unknown as ViewNode;
  // Views have no parent in unit tests.
  return node.parentElement ? viewTree.moveFocusInto(node) : () => {};
}
