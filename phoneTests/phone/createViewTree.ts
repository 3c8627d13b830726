import {createKeyboard} from './createKeyboard';
import type {Device} from './Device';
import {getTextContent, type ViewNode, type ViewProps, walkViews} from './ViewNode';
import {watchReattachedViews} from './watchReattachedViews';
import {windowSize} from './windowSize';

const DOCUMENT_POSITION_FOLLOWING = 4;

type DispatchEvent = (handle: unknown, type: string, event: object) => void;
type OnMeasured = (...numbers: number[]) => void;

/** Returns an approximate layout: the size from the style, or else the size of the window. */
function getLayoutBox({props}: ViewNode): [number, number, number, number] {
  const {width, height} = props;
  return [
    0,
    0,
    typeof width === 'number' ? width : windowSize.width,
    typeof height === 'number' ? height : windowSize.height,
  ];
}

/** Creates the tree of native views that React renders into. */
export function createViewTree(device: Device) {
  const roots = new Map<unknown, ViewNode[]>();
  /**
   * Native views that were detached from the window and attached again while their screen stayed open, each with the
   * cause.
   */
  const reattachedViews: {view: string; cause: string}[] = [];
  const watch = watchReattachedViews((view, cause) => void reattachedViews.push({view, cause}));
  const mountedTags = new Set<number>();
  /** Tags of the views that have received the events of `fireMountEvents`. */
  const laidOutTags = new Set<number>();
  let dispatch: DispatchEvent = () => undefined;

  const getRoots = () => [...roots.values()].flat();
  const getAllViews = () => [...walkViews(getRoots())];
  const isLaidOut = ({tag}: ViewNode) => laidOutTags.has(tag);
  const findViewByTag = (tag: number) => getAllViews().find(node => node.tag === tag);

  /** Sends an event from a native view to the app. `type` is React Native's internal name, such as "topPress". */
  function fireEvent(node: ViewNode, type: string, event: object = {}): void {
    device.runAppCode(() => dispatch(node.handle, type, {target: node.tag, timestamp: Date.now(), ...event}));
  }

  const keyboard = createKeyboard(device, fireEvent);

  function commit(): void {
    watch(getRoots());
    const nodes = getAllViews();
    const cameras = nodes.filter(({name}) => name === 'ViewManagerAdapter_ExpoCamera').length;
    if (cameras > 1)
      device.recordError(
        `${cameras} cameras are mounted at once. When one of them unmounts, the library stops all of them.`,
      );
    const fresh = nodes.filter(({tag}) => !mountedTags.has(tag));
    if (fresh.length === 0) return;
    for (const {tag} of fresh) mountedTags.add(tag);
    device.timers.runNatively(() => fresh.forEach(fireMountEvents), 0);
  }

  /** Fires the events that a native view sends after it has been mounted. */
  function fireMountEvents(node: ViewNode): void {
    laidOutTags.add(node.tag);
    if (node.props.onLayout) {
      const [x, y, width, height] = getLayoutBox(node);
      fireEvent(node, 'topLayout', {layout: {x, y, width, height}});
    }
    if (node.name.startsWith('MLRNMapView')) {
      const {latitude, longitude} = device.position;
      const center = [longitude, latitude];
      const bounds = [longitude - 0.1, latitude - 0.1, longitude + 0.1, latitude + 0.1];
      fireEvent(node, 'topWillStartLoadingMap');
      fireEvent(node, 'topDidFinishLoadingStyle');
      fireEvent(node, 'topDidFinishLoadingMap');
      fireEvent(node, 'topRegionDidChange', {
        center,
        zoom: 14,
        bearing: 0,
        pitch: 0,
        bounds,
        animated: false,
        userInteraction: false,
      });
    }
    if (node.name === 'ViewManagerAdapter_ExpoCamera') fireEvent(node, 'topCameraReady');
    if (node.name === 'AndroidTextInput' && node.props.autoFocus) keyboard.focus(node);
  }

  const measure = (node: ViewNode, onMeasured: OnMeasured) => onMeasured(...getLayoutBox(node), 0, 0);
  const setNativeProps = (node: ViewNode, props: ViewProps) => {
    const current = findViewByTag(node.tag);
    if (current) Object.assign(current.props, props);
    watch(getRoots());
  };

  /** Functions that React's renderer calls. Their names are from Fabric's UIManagerBinding.cpp. */
  const renderer = {
    createNode: (tag: number, name: string, _root: unknown, props: ViewProps | null, handle: unknown): ViewNode => ({
      tag,
      name,
      props: {...props},
      handle,
      children: [],
    }),
    cloneNode: (node: ViewNode): ViewNode => ({...node}),
    cloneNodeWithNewChildren: (node: ViewNode, children: ViewNode[] = []): ViewNode => ({
      ...node,
      children: [...children],
    }),
    cloneNodeWithNewProps: (node: ViewNode, props: ViewProps): ViewNode => ({
      ...node,
      props: {...node.props, ...props},
    }),
    cloneNodeWithNewChildrenAndProps(node: ViewNode, ...rest: [ViewProps] | [ViewNode[], ViewProps]): ViewNode {
      const [children, props] = rest.length === 2 ? rest : [[], rest[0]];
      return {...node, children: [...children], props: {...node.props, ...props}};
    },
    createChildSet: (): ViewNode[] => [],
    appendChild(parent: ViewNode, child: ViewNode) {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (set: ViewNode[], child: ViewNode) => void set.push(child),
    completeRoot(root: unknown, set: ViewNode[]) {
      roots.set(root, set);
      commit();
    },
    registerEventHandler: (handler: DispatchEvent) => void (dispatch = handler),
    measure,
    measureInWindow: (node: ViewNode, onMeasured: OnMeasured) => onMeasured(...getLayoutBox(node)),
    measureLayout: (node: ViewNode, _relative: unknown, _onFail: unknown, onMeasured: OnMeasured) =>
      onMeasured(...getLayoutBox(node)),
    getBoundingClientRect: getLayoutBox,
    setNativeProps,
    dispatchCommand(node: ViewNode, command: string, args: unknown[]) {
      device.calls.push({name: `${node.name}.${command}`, args});
      // Android runs commands before it mounts the views of the same render.
      if (node.name === 'AndroidTextInput' && (command === 'focus' || command === 'blur'))
        queueMicrotask(() => keyboard[command](node));
    },
    sendAccessibilityEvent() {},
    setIsJSResponder() {},
    findNodeAtPoint: (_node: unknown, _x: number, _y: number, onFound: (handle: null) => void) => onFound(null),
    findShadowNodeByTag_DEPRECATED: (tag: number) => findViewByTag(tag) ?? null,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };

  /** Functions that React Native calls for the methods of a ref, such as `ref.current.measure()`. */
  const dom = {
    getConstants: () => ({}),
    linkRootNode: () => null,
    getParentNode: (node: ViewNode) =>
      getAllViews().find(({children}) => children.some(({tag}) => tag === node.tag))?.handle ?? null,
    getChildNodes: (node: ViewNode) => findViewByTag(node.tag)?.children.map(({handle}) => handle) ?? [],
    isConnected: (node: ViewNode) => !!findViewByTag(node.tag),
    getTagName: (node: ViewNode) => `RN:${node.name}`,
    getTextContent,
    compareDocumentPosition(node: ViewNode, other: ViewNode) {
      const tags = getAllViews().map(({tag}) => tag);
      return tags.indexOf(node.tag) < tags.indexOf(other.tag) ? DOCUMENT_POSITION_FOLLOWING : 0;
    },
    getBoundingClientRect: getLayoutBox,
    getOffset: () => [null, 0, 0],
    getScrollPosition: () => [0, 0],
    getScrollSize: () => [windowSize.width, windowSize.height],
    getInnerSize: () => [windowSize.width, windowSize.height],
    getBorderWidth: () => [0, 0, 0, 0],
    measure,
    measureInWindow: renderer.measureInWindow,
    measureLayout: renderer.measureLayout,
    setNativeProps,
    hasPointerCapture: () => false,
  };

  return {renderer, dom, keyboard, reattachedViews, getRoots, getAllViews, isLaidOut, fireEvent};
}

export type ViewTree = ReturnType<typeof createViewTree>;
