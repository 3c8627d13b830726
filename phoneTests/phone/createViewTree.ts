import type {Device} from './Device';
import {type Props, textOf, type ViewNode, walk} from './ViewNode';
import {watchTornViews} from './watchTornViews';
import {windowSize} from './windowSize';

type Dispatch = (handle: unknown, type: string, event: object) => void;
type OnMeasured = (...numbers: number[]) => void;

/** A rough box: the size that the style names, or the window's. */
function getBox({props}: ViewNode): [number, number, number, number] {
  const {width, height} = props;
  return [
    0,
    0,
    typeof width === 'number' ? width : windowSize.width,
    typeof height === 'number' ? height : windowSize.height,
  ];
}

/** The tree of native views, which React draws into. */
export function createViewTree(device: Device) {
  const roots = new Map<unknown, ViewNode[]>();
  /** Native views that left the window and came back while their screen stayed, each with what caused it. */
  const tornViews: {view: string; cause: string}[] = [];
  const watch = watchTornViews((view, cause) => void tornViews.push({view, cause}));
  const laidOut = new Set<number>();
  let dispatch: Dispatch = () => undefined;

  const getRoots = () => [...roots.values()].flat();
  const getAll = () => [...walk(getRoots())];
  const find = (tag: number) => getAll().find(node => node.tag === tag);

  /** An event of a native view, as "topPress". */
  function fire(node: ViewNode, type: string, event: object = {}): void {
    device.guard(() => dispatch(node.handle, type, {target: node.tag, timestamp: Date.now(), ...event}));
  }

  function commit(): void {
    watch(getRoots());
    const nodes = getAll();
    const cameras = nodes.filter(({name}) => name === 'ViewManagerAdapter_ExpoCamera').length;
    if (cameras > 1) device.blame(`${cameras} cameras at once: the library stops all of them with the first that goes`);
    const fresh = nodes.filter(({tag}) => !laidOut.has(tag));
    if (fresh.length === 0) return;
    for (const {tag} of fresh) laidOut.add(tag);
    device.timers.runNatively(() => fresh.forEach(start), 0);
  }

  /** What a native view tells by itself once it is there. */
  function start(node: ViewNode): void {
    if (node.props.onLayout) {
      const [x, y, width, height] = getBox(node);
      fire(node, 'topLayout', {layout: {x, y, width, height}});
    }
    if (node.name.startsWith('MLRNMapView')) {
      const {latitude, longitude} = device.place;
      const center = [longitude, latitude];
      const bounds = [longitude - 0.1, latitude - 0.1, longitude + 0.1, latitude + 0.1];
      fire(node, 'topWillStartLoadingMap');
      fire(node, 'topDidFinishLoadingStyle');
      fire(node, 'topDidFinishLoadingMap');
      fire(node, 'topRegionDidChange', {
        center,
        zoom: 14,
        bearing: 0,
        pitch: 0,
        bounds,
        animated: false,
        userInteraction: false,
      });
    }
    if (node.name === 'ViewManagerAdapter_ExpoCamera') fire(node, 'topCameraReady');
  }

  const measure = (node: ViewNode, onMeasured: OnMeasured) => onMeasured(...getBox(node), 0, 0);
  const setNativeProps = (node: ViewNode, props: Props) => {
    const current = find(node.tag);
    if (current) Object.assign(current.props, props);
    watch(getRoots());
  };

  /** What React's renderer calls, by the names of Fabric's UIManagerBinding.cpp. */
  const renderer = {
    createNode: (tag: number, name: string, _root: unknown, props: Props | null, handle: unknown): ViewNode => ({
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
    cloneNodeWithNewProps: (node: ViewNode, props: Props): ViewNode => ({...node, props: {...node.props, ...props}}),
    cloneNodeWithNewChildrenAndProps(node: ViewNode, ...rest: [Props] | [ViewNode[], Props]): ViewNode {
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
    registerEventHandler: (handler: Dispatch) => void (dispatch = handler),
    measure,
    measureInWindow: (node: ViewNode, onMeasured: OnMeasured) => onMeasured(...getBox(node)),
    measureLayout: (node: ViewNode, _relative: unknown, _onFail: unknown, onMeasured: OnMeasured) =>
      onMeasured(...getBox(node)),
    getBoundingClientRect: getBox,
    setNativeProps,
    dispatchCommand: (node: ViewNode, command: string, args: unknown[]) =>
      void device.calls.push({name: `${node.name}.${command}`, args}),
    sendAccessibilityEvent() {},
    setIsJSResponder() {},
    findNodeAtPoint: (_node: unknown, _x: number, _y: number, onFound: (handle: null) => void) => onFound(null),
    findShadowNodeByTag_DEPRECATED: (tag: number) => find(tag) ?? null,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };

  /** What the methods of a ref ask, as ref.current.measure(). */
  const dom = {
    getConstants: () => ({}),
    linkRootNode: () => null,
    getParentNode: (node: ViewNode) =>
      getAll().find(({children}) => children.some(({tag}) => tag === node.tag))?.handle ?? null,
    getChildNodes: (node: ViewNode) => find(node.tag)?.children.map(({handle}) => handle) ?? [],
    isConnected: (node: ViewNode) => !!find(node.tag),
    getTagName: (node: ViewNode) => `RN:${node.name}`,
    getTextContent: textOf,
    compareDocumentPosition: () => 0,
    getBoundingClientRect: getBox,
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

  return {renderer, dom, tornViews, getRoots, getAll, fire};
}

export type ViewTree = ReturnType<typeof createViewTree>;
