import {readFileSync} from 'node:fs';
import vm from 'node:vm';

import {createAppRuntime} from './phone/createAppRuntime';
import type {DeviceOptions, PhoneStorage, SystemDialog} from './phone/Device';
import {emitBeacon, setBluetoothState} from './phone/fakes/bluetooth';
import {tapGestureView} from './phone/fakes/gestures';
import {setCompassHeading} from './phone/fakes/location';
import {getTextContent, type ViewNode, walkViews} from './phone/ViewNode';
import {hasNativeView} from './phone/watchReattachedViews';
import {windowSize} from './phone/windowSize';

/** Test ID, text or accessibility label of a view. */
type ViewMatcher = string | RegExp;

const WAIT_TIMEOUT_MS = 15_000;
const compiledBundles = new Map<string, vm.Script>();

/** Compiles a bundle only once per process, even if several phones use it. */
function compileBundle(bundle: string): vm.Script {
  const script = compiledBundles.get(bundle) ?? new vm.Script(readFileSync(bundle, 'utf8'), {filename: 'app.js'});
  compiledBundles.set(bundle, script);
  return script;
}

const isTextView = ({name}: ViewNode) => name === 'RCTText';
const isHiddenView = ({name, props}: ViewNode) =>
  props.display === 'none' ||
  props.importantForAccessibility === 'no-hide-descendants' ||
  (name === 'RNSScreen' && props.activityState === 0);

const matchesText = (text: unknown, matcher: ViewMatcher) =>
  typeof text === 'string' && (typeof matcher === 'string' ? text === matcher : matcher.test(text));

/** True if the view fills its parent and blocks touches to the views behind it. */
function isOverlay(view: ViewNode): boolean {
  const {props, children} = view;
  const edges = [props.top, props.right, props.bottom, props.left];
  const fills = props.position === 'absolute' && (props.inset === 0 || edges.every(edge => edge === 0));
  if (!fills || isHiddenView(view) || props.pointerEvents === 'none') return false;
  return (props.pointerEvents !== 'box-none' && hasNativeView(props)) || children.some(isOverlay);
}

const sleep = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

/** Simulated phone that runs the app. Its methods simulate what a worker does, and find what the worker sees. */
export class Phone {
  readonly device;
  private readonly app;
  private readonly views;

  constructor(bundle: string, options: DeviceOptions) {
    const app = createAppRuntime(options);
    this.app = app;
    this.device = app.device;
    this.views = app.views;
    app.load(compileBundle(bundle));
    app.start();
  }

  /** Ends the app's process. Returns the phone's storage, so that a test can start the app again with the same data. */
  kill(): PhoneStorage {
    this.device.isAppProcessRunning = false;
    this.device.timers.stop();
    return this.device.storage;
  }

  get errors(): string[] {
    return this.device.errors;
  }
  get reattachedViews() {
    return this.views.reattachedViews;
  }
  /** Returns the arguments of each call to a native function, such as "ExpoLocation.watchDeviceHeading". */
  getCallArguments(name: string): unknown[][] {
    return this.device.calls.filter(call => call.name === name).map(({args}) => args);
  }

  // Finding views

  /** Returns all views that aren't hidden, topmost last. */
  getVisibleViews(): ViewNode[] {
    const visit = (nodes: ViewNode[]): ViewNode[] =>
      nodes.filter(node => !isHiddenView(node)).flatMap(node => [node, ...visit(node.children)]);
    return visit(this.views.getRoots());
  }
  getVisibleTexts(): string[] {
    return this.getVisibleViews()
      .filter(isTextView)
      .map(node => getTextContent(node).trim())
      .filter(text => /[\p{L}\p{N}]/u.test(text));
  }
  /** Returns all visible views that match, topmost last. */
  findAll(matcher: ViewMatcher): ViewNode[] {
    return this.getVisibleViews().filter(
      node =>
        matchesText(node.props.testID, matcher) ||
        matchesText(node.props.accessibilityLabel, matcher) ||
        (isTextView(node) && matchesText(getTextContent(node).trim(), matcher)),
    );
  }
  isVisible(matcher: ViewMatcher): boolean {
    return this.findAll(matcher).length > 0;
  }
  waitForView(matcher: ViewMatcher): Promise<ViewNode> {
    return this.waitFor(() => this.findAll(matcher).at(-1), `${matcher} to appear`);
  }
  async waitUntilHidden(matcher: ViewMatcher): Promise<void> {
    await this.waitFor(() => !this.isVisible(matcher), `${matcher} to disappear`);
  }
  /**
   * Waits until `get` returns a truthy value, and returns that value. `what` completes the message "Timed out waiting
   * for …".
   */
  async waitFor<Result>(get: () => Result | undefined | null | false, what: string): Promise<Result> {
    const end = Date.now() + WAIT_TIMEOUT_MS;
    for (;;) {
      const result = get();
      if (result) return result;
      if (Date.now() > end) {
        const seen = this.getVisibleTexts().join(' | ').slice(0, 1500);
        throw new Error(`Timed out waiting for ${what}. The phone shows: ${seen}\n${this.errors.join('\n')}`);
      }
      await sleep(20);
    }
  }

  isKeyboardOpen(): boolean {
    return this.views.keyboard.isOpen();
  }

  // Worker actions

  /** Presses the topmost matching view that can be pressed. */
  async press(matcher: ViewMatcher): Promise<void> {
    await this.pressView(await this.waitForPressableView(matcher));
  }
  async pressView(view: ViewNode): Promise<void> {
    this.sendPress(view);
    await sleep(0);
  }
  /** Presses several views, one after the other. The app receives all presses before it can render, as on a busy phone. */
  async pressBeforeRender(...matchers: ViewMatcher[]): Promise<void> {
    const views = await Promise.all(matchers.map(matcher => this.waitForPressableView(matcher)));
    for (const view of views) this.sendPress(view);
    await sleep(0);
  }
  private waitForPressableView(matcher: ViewMatcher): Promise<ViewNode> {
    const findView = () =>
      this.findAll(matcher)
        .filter(view => this.views.isLaidOut(view) && this.findPressTarget(view))
        .at(-1);
    return this.waitFor(findView, `${matcher} to become pressable`);
  }
  private sendPress(view: ViewNode): void {
    const target = this.findPressTarget(view);
    if (!target) throw new Error(`No pressable view at ${view.name} ${view.props.testID ?? ''}`);
    if (target.name === 'MLRNMarkerView') return this.views.fireEvent(target, 'topPress');
    if (target.name === 'RNGestureHandlerButton') return tapGestureView(this.device, target.tag);
    const touch = {identifier: 0, target: view.tag, pageX: 50, pageY: 50, timestamp: Date.now()};
    this.views.fireEvent(view, 'topTouchStart', {...touch, touches: [touch], changedTouches: [touch]});
    this.views.fireEvent(view, 'topTouchEnd', {...touch, touches: [], changedTouches: [touch]});
  }
  async type(matcher: ViewMatcher, text: string): Promise<void> {
    const field = await this.waitFor(
      () => [...walkViews(this.findAll(matcher))].filter(({name}) => name === 'AndroidTextInput').at(-1),
      `a text field in ${matcher}`,
    );
    this.views.keyboard.focus(field);
    await sleep(0);
    await this.fireEvent(field, 'topChange', {text, eventCount: 1});
  }
  /** Simulates the camera reading a code in the middle of the screen. `size` is the size that the camera reports. */
  async scan(data: string, size = 50): Promise<void> {
    const camera = await this.waitFor(() => this.getCamera(), 'the camera');
    const origin = {x: (windowSize.width - size) / 2, y: (windowSize.height - size) / 2};
    const bounds = {origin, size: {width: size, height: size}};
    await this.fireEvent(camera, 'topBarcodeScanned', {data, raw: data, type: 'qr', bounds, cornerPoints: []});
  }
  getCamera(): ViewNode | undefined {
    return this.getVisibleViews()
      .filter(({name}) => name === 'ViewManagerAdapter_ExpoCamera')
      .at(-1);
  }
  /** Presses the back button. While the keyboard is open, this only closes the keyboard. */
  goBack(): void {
    if (this.isKeyboardOpen()) this.views.keyboard.hide();
    else this.device.emit('hardwareBackPress', null);
  }
  /** Puts the app into the background for `ms` milliseconds. */
  async leaveAndReturn(ms = 100): Promise<void> {
    this.device.setAppState('background');
    await sleep(ms);
    this.device.setAppState('active');
    // Let the app notice that the worker has returned before they press anything.
    await sleep(0);
  }
  /** Closes the app and opens it again while its process keeps running. */
  reopen(): void {
    this.device.setAppState('background');
    this.app.stop();
    this.device.setAppState('active');
    this.app.start();
  }
  async answerDialog(name: SystemDialog['name'], answer: unknown): Promise<void> {
    const {dialogs} = this.device;
    const dialog = await this.waitFor(() => dialogs.find(each => each.name === name), `the system dialog "${name}"`);
    dialogs.splice(dialogs.indexOf(dialog), 1);
    dialog.answer(answer);
  }
  setCompassHeading(degrees: number): void {
    setCompassHeading(this.device, degrees);
  }
  setBluetoothState(state: 'PoweredOn' | 'PoweredOff'): void {
    setBluetoothState(this.device, state);
  }
  emitBeacon(iotId: number): void {
    emitBeacon(this.device, iotId);
  }

  /** Sends an event from a native view to the app. */
  async fireEvent(view: ViewNode, type: string, event?: object): Promise<void> {
    this.views.fireEvent(view, type, event);
    await sleep(0);
  }

  /** Returns the view and all its ancestors, outermost first. */
  private getPath(view: ViewNode): ViewNode[] {
    const search = (nodes: ViewNode[]): ViewNode[] | undefined => {
      for (const node of nodes) {
        if (node.tag === view.tag) return [node];
        const path = search(node.children);
        if (path) return [node, ...path];
      }
      return undefined;
    };
    return search(this.views.getRoots()) ?? [];
  }
  /**
   * Returns the view that handles a touch on this view: the view itself or its closest ancestor that can be pressed.
   * Returns undefined if that view is covered or disabled.
   */
  private findPressTarget(view: ViewNode): ViewNode | undefined {
    const path = this.getPath(view);
    const isCovered = path.some((node, depth) => {
      const siblings = path[depth - 1]?.children ?? [];
      return siblings.slice(siblings.indexOf(node) + 1).some(isOverlay);
    });
    // A map marker handles touches itself, so views inside it never receive them.
    const marker = path.find(({name}) => name === 'MLRNMarkerView');
    const target = marker ?? path.filter(({name, props}) => name === 'RNGestureHandlerButton' || props.onClick).at(-1);
    const {enabled, accessibilityState} = target?.props ?? {};
    const isDisabled = enabled === false || (accessibilityState as {disabled?: boolean} | undefined)?.disabled === true;
    return isCovered || isDisabled ? undefined : target;
  }
}
