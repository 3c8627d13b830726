import {accessibilityTree} from '../../platform/accessibilityTree';
import type {ViewNode} from '../../platform/accessibilityTree.types';
import {topLayerChangeCounter} from '../../utils/topLayerChangeCounter';
import {viewShotRef} from './viewShotRef';

const DOCUMENT_POSITION_FOLLOWING = 4;

/** All open layers in rendering order, the topmost last. */
let openLayers: ViewNode[] = [];
let coveredViews: ViewNode[] = [];
let stopWatching = () => {};

/** True if another layer is open in front of `layer`, or in front of the screen if `layer` isn't set. */
export const isBehindModalLayer = (layer?: ViewNode): boolean => openLayers.length > 0 && openLayers.at(-1) !== layer;

/**
 * Returns the views that contain the layer. Stops at `BugButtonViewShot`: the bug button next to it must stay usable,
 * because workers may want to report the error that a dialog shows.
 */
function getAncestors(layer: ViewNode | undefined): ViewNode[] {
  const isOutermost = (view: ViewNode) =>
    (view as unknown) === viewShotRef.current || accessibilityTree.isOutermost(view);
  const ancestors: ViewNode[] = [];
  for (let view = layer; view?.parentElement && !isOutermost(view); view = view.parentElement) {
    ancestors.push(view.parentElement);
  }
  return ancestors;
}

function updateCoveredViews(): void {
  stopWatching();
  const topLayer = openLayers.at(-1);
  const ancestors = getAncestors(topLayer);
  const viewsBeside = ancestors
    .flatMap(({children}) => Array.from(children))
    .filter(view => view !== topLayer && !ancestors.includes(view));
  // Skip views that were already unreachable for another reason, because they must stay unreachable when the layer
  // closes.
  const viewsToCover = viewsBeside.filter(view => coveredViews.includes(view) || accessibilityTree.isReachable(view));
  coveredViews.filter(view => !viewsToCover.includes(view)).forEach(view => accessibilityTree.setReachable(view, true));
  viewsToCover
    .filter(view => !coveredViews.includes(view))
    .forEach(view => accessibilityTree.setReachable(view, false));
  coveredViews = viewsToCover;
  stopWatching = accessibilityTree.watchChildren(ancestors, updateCoveredViews);
}

/**
 * Makes everything behind the topmost layer unreachable for keyboard focus and screen readers, and moves the focus into
 * the new layer. Returns a function that closes the layer, makes the views behind it reachable again, and moves the
 * focus back.
 */
export function openModalLayer(layer: ViewNode): () => void {
  // Layers that follow in the document are in front of this one.
  const isInFront = (other: ViewNode) => layer.compareDocumentPosition(other) & DOCUMENT_POSITION_FOLLOWING;
  const firstIndexInFront = openLayers.findIndex(isInFront);
  const isTopmost = firstIndexInFront < 0;
  openLayers.splice(isTopmost ? openLayers.length : firstIndexInFront, 0, layer);
  const returnFocus = isTopmost ? accessibilityTree.moveFocusInto(layer) : () => {};
  updateCoveredViews();
  topLayerChangeCounter.add();
  return () => {
    openLayers = openLayers.filter(other => other !== layer);
    updateCoveredViews();
    topLayerChangeCounter.add();
    returnFocus();
  };
}
