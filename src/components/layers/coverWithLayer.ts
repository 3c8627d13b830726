import {viewTree} from '../../platform/viewTree';
import type {ViewNode} from '../../platform/viewTree.types';
import {frontChanges} from './frontChanges';
import {viewShotRef} from './viewShotRef';

const FOLLOWING = 4;

/** All open layers, in the order in which they are drawn. */
let layers: ViewNode[] = [];
let covered: ViewNode[] = [];
let stopWatching = () => {};

function update(): void {
  stopWatching();
  const top = layers.at(-1);
  const ancestors: ViewNode[] = [];
  const beside: ViewNode[] = [];
  // The bug button floats above every layer: an error is what workers want to report.
  const isOutermost = (view: ViewNode) => (view as unknown) === viewShotRef.current || viewTree.isOutermost(view);
  for (let view = top; view?.parentElement && !isOutermost(view); view = view.parentElement) {
    const sameParent = Array.from(view.parentElement.children);
    beside.push(...sameParent.filter(other => other !== view));
    ancestors.push(view.parentElement);
  }
  // What was out of reach before is none of our business, and must stay so afterwards.
  const next = beside.filter(view => covered.includes(view) || viewTree.isReachable(view));
  covered.filter(view => !next.includes(view)).forEach(view => viewTree.setReachable(view, true));
  next.filter(view => !covered.includes(view)).forEach(view => viewTree.setReachable(view, false));
  covered = next;
  stopWatching = viewTree.watchChildren(ancestors, update);
}

/** Puts all that the topmost layer covers out of reach, and the focus into the new one. Gives the way back. */
export function coverWithLayer(layer: ViewNode): () => void {
  const above = layers.findIndex(other => layer.compareDocumentPosition(other) & FOLLOWING);
  layers.splice(above < 0 ? layers.length : above, 0, layer);
  const returnFocus = layer === layers.at(-1) ? viewTree.takeFocus(layer) : () => {};
  update();
  frontChanges.add();
  return () => {
    layers = layers.filter(other => other !== layer);
    update();
    frontChanges.add();
    returnFocus();
  };
}
