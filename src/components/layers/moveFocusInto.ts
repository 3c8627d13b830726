import type {View} from 'react-native';

import {viewTree} from '../../platform/viewTree';
import type {ViewNode} from '../../platform/viewTree.types';

/** Moves the focus of keyboard and screen reader into a view. Gives the way back. */
export function moveFocusInto(view: View): () => void {
  const node = view as unknown as ViewNode;
  // A test renderer draws views without relatives.
  return node.parentElement ? viewTree.moveFocusInto(node) : () => {};
}
