import type {ViewNode, ViewProps} from './ViewNode';

/**
 * Views that visibly break when they are detached from the window. For example, a map loses its rendered tiles, a text
 * field closes the keyboard, and a camera stops its preview.
 */
const SENSITIVE_VIEWS_PATTERN =
  /^(MLRNMapView|AndroidTextInput|ViewManagerAdapter_ExpoCamera|ViewManagerAdapter_ExpoVideo|RCTScrollView|RNSScreen$)/;

const TOUCH_EVENTS_PATTERN = /^on(Pointer|Click|MoveShould|StartShould|Responder|ShouldBlock|Touch)/;
const isPropSet = (value: unknown) => value !== undefined && value !== null && value !== false;
const isNonEmptyArray = (value: unknown) => Array.isArray(value) && value.length > 0;

/**
 * True if a plain `View` gets a native view that also contains the native views of its children. Corresponds to
 * `formsStackingContext` in React Native's ViewShadowNode.cpp.
 */
const formsStackingContext = (props: ViewProps): boolean =>
  props.collapsable === false ||
  props.pointerEvents === 'box-only' ||
  props.pointerEvents === 'none' ||
  !!props.nativeID ||
  !!props.accessible ||
  (props.opacity ?? 1) !== 1 ||
  isNonEmptyArray(props.transform) ||
  (isPropSet(props.zIndex) && props.position !== 'static') ||
  props.display === 'none' ||
  (props.overflow ?? 'visible') !== 'visible' ||
  isPropSet(props.shadowColor) ||
  !!props.accessibilityElementsHidden ||
  !!props.accessibilityViewIsModal ||
  (props.importantForAccessibility ?? 'auto') !== 'auto' ||
  !!props.removeClippedSubviews ||
  isNonEmptyArray(props.filter) ||
  !!props.elevation ||
  Object.keys(props).some(name => TOUCH_EVENTS_PATTERN.test(name) && props[name]);

/**
 * True if Android creates a native view for a plain `View`. Corresponds to `formsView` in ViewShadowNode.cpp and in
 * Android's HostPlatformViewTraitsInitializer.h.
 */
export const hasNativeView = (props: ViewProps): boolean =>
  formsStackingContext(props) ||
  isPropSet(props.backgroundColor) ||
  !!props.testID ||
  isNonEmptyArray(props.boxShadow) ||
  !!props.focusable ||
  Object.keys(props).some(name => /^border.*Width$/.test(name));

/**
 * Detects native views that are detached from the window and attached again.
 *
 * On Android, a plain `View` gets a native view only if one of its props requires it. When that changes, all native
 * views inside it move to another parent, which detaches them from the window for a moment. Call the returned function
 * with each new view tree. It reports each sensitive view that was moved in this way, and the view that caused it.
 */
export function watchReattachedViews(
  onReattached: (view: string, cause: string) => void,
): (roots: readonly ViewNode[]) => void {
  let parents = new Map<number, number>();
  let holders = new Map<number, boolean>();

  return roots => {
    const newParents = new Map<number, number>();
    const newHolders = new Map<number, boolean>();

    function visit(
      nodes: readonly ViewNode[],
      parent: number,
      mayCollapse: boolean,
      isMoved: boolean,
      cause?: ViewNode,
    ) {
      for (const node of nodes) {
        const isPlain = node.name === 'RCTView';
        const isHolder = !isPlain || !mayCollapse || formsStackingContext(node.props);
        const before = parents.get(node.tag);
        newHolders.set(node.tag, isHolder);
        let isNodeMoved = isMoved;
        if (isHolder || hasNativeView(node.props)) {
          newParents.set(node.tag, parent);
          isNodeMoved ||= before !== undefined && before !== parent;
          if (isNodeMoved && before !== undefined && SENSITIVE_VIEWS_PATTERN.test(node.name))
            onReattached(node.name, describeView(cause));
        }
        const hasChanged = holders.has(node.tag) && holders.get(node.tag) !== isHolder;
        visit(
          node.children,
          isHolder ? node.tag : parent,
          node.props.collapsableChildren !== false,
          isNodeMoved,
          hasChanged ? node : cause,
        );
      }
    }

    visit(roots, 0, true, false);
    parents = newParents;
    holders = newHolders;
  };
}

function describeView(view: ViewNode | undefined): string {
  if (!view) return 'a parent view that was added or removed';
  const {children: _, ...props} = view.props;
  const inside = view.children.map(child => child.props.testID ?? child.name).join(', ');
  return `${JSON.stringify(props).slice(0, 300)} around ${inside.slice(0, 100)}`;
}
