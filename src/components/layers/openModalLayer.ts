import {viewTree} from '../../platform/viewTree';
import type {ViewNode} from '../../platform/viewTree.types';
import {topLayerChanges} from './topLayerChanges';
import {viewShotRef} from './viewShotRef';

const DOCUMENT_POSITION_FOLLOWING = 4;

/** All open layers, in the order in which they are drawn. */
let openLayers: ViewNode[] = [];
let coveredViews: ViewNode[] = [];
let stopWatching = () => {};

function updateCoveredViews(): void {
  stopWatching();
  const top = openLayers.at(-1);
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
  const next = beside.filter(view => coveredViews.includes(view) || viewTree.isReachable(view));
  coveredViews.filter(view => !next.includes(view)).forEach(view => viewTree.setReachable(view, true));
  next.filter(view => !coveredViews.includes(view)).forEach(view => viewTree.setReachable(view, false));
  coveredViews = next;
  stopWatching = viewTree.watchChildren(ancestors, updateCoveredViews);
}

/** Puts all that the topmost layer covers out of reach, and the focus into the new one. Gives the way back. */
export function openModalLayer(layer: ViewNode): () => void {
  const above = openLayers.findIndex(other => layer.compareDocumentPosition(other) & DOCUMENT_POSITION_FOLLOWING);
  openLayers.splice(above < 0 ? openLayers.length : above, 0, layer);
  const returnFocus = layer === openLayers.at(-1) ? viewTree.moveFocusInto(layer) : () => {};
  updateCoveredViews();
  topLayerChanges.add();
  return () => {
    openLayers = openLayers.filter(other => other !== layer);
    updateCoveredViews();
    topLayerChanges.add();
    returnFocus();
  };
}
