import {readFileSync} from 'node:fs';
import vm from 'node:vm';

import {createApp} from './phone/createApp';
import type {DeviceOptions, PhoneMemory, SystemDialog} from './phone/Device';
import {hearBeacon, switchBluetooth} from './phone/standIns/bluetooth';
import {tapGestureButton} from './phone/standIns/gestures';
import {turnTo} from './phone/standIns/location';
import {textOf, type ViewNode, walk} from './phone/ViewNode';
import {hasNativeView} from './phone/watchTornViews';

/** A test id, a text or a label for screen readers. */
type Wanted = string | RegExp;

const PATIENCE_MS = 15_000;
const bundles = new Map<string, vm.Script>();

/** Compiled once for all phones of a process. */
function readBundle(bundle: string): vm.Script {
  const script = bundles.get(bundle) ?? new vm.Script(readFileSync(bundle, 'utf8'), {filename: 'app.js'});
  bundles.set(bundle, script);
  return script;
}

const isText = ({name}: ViewNode) => name === 'RCTText';
const isHidden = ({name, props}: ViewNode) =>
  props.display === 'none' ||
  props.importantForAccessibility === 'no-hide-descendants' ||
  (name === 'RNSScreen' && props.activityState === 0);

const fits = (text: unknown, wanted: Wanted) =>
  typeof text === 'string' && (typeof wanted === 'string' ? text === wanted : wanted.test(text));

/** Whether it lies over all that was drawn before it, and keeps a finger from that. */
function isCover(view: ViewNode): boolean {
  const {props, children} = view;
  const edges = [props.top, props.right, props.bottom, props.left];
  const fills = props.position === 'absolute' && (props.inset === 0 || edges.every(edge => edge === 0));
  if (!fills || isHidden(view) || props.pointerEvents === 'none') return false;
  return (props.pointerEvents !== 'box-none' && hasNativeView(props)) || children.some(isCover);
}

const sleep = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

/** A phone with the app, and what a worker can do with it. */
export class Phone {
  readonly device;
  private readonly app;
  private readonly views;

  constructor(bundle: string, options: DeviceOptions) {
    const app = createApp(options);
    this.app = app;
    this.device = app.device;
    this.views = app.views;
    app.load(readBundle(bundle));
    app.start();
  }

  /** Ends the process, and gives what the phone keeps for the next one. */
  kill(): PhoneMemory {
    this.device.isRunning = false;
    this.device.timers.stop();
    return this.device.memory;
  }

  get faults(): string[] {
    return this.device.faults;
  }
  get tornViews() {
    return this.views.tornViews;
  }
  /** The arguments of each call of a native function, as "ExpoLocation.watchDeviceHeading". */
  callsOf(name: string): unknown[][] {
    return this.device.calls.filter(call => call.name === name).map(({args}) => args);
  }

  // What a worker sees

  /** The views that aren't hidden, the topmost last. */
  getViews(): ViewNode[] {
    const visit = (nodes: ViewNode[]): ViewNode[] =>
      nodes.filter(node => !isHidden(node)).flatMap(node => [node, ...visit(node.children)]);
    return visit(this.views.getRoots());
  }
  getTexts(): string[] {
    return this.getViews()
      .filter(isText)
      .map(node => textOf(node).trim())
      .filter(text => /[\p{L}\p{N}]/u.test(text));
  }
  /** All that fit, the topmost last. */
  findAll(wanted: Wanted): ViewNode[] {
    return this.getViews().filter(
      node =>
        fits(node.props.testID, wanted) ||
        fits(node.props.accessibilityLabel, wanted) ||
        (isText(node) && fits(textOf(node).trim(), wanted)),
    );
  }
  isSeen(wanted: Wanted): boolean {
    return this.findAll(wanted).length > 0;
  }
  see(wanted: Wanted): Promise<ViewNode> {
    return this.waitFor(() => this.findAll(wanted).at(-1), `to see ${wanted}`);
  }
  async seeNoMore(wanted: Wanted): Promise<void> {
    await this.waitFor(() => !this.isSeen(wanted), `${wanted} to go`);
  }
  /** Waits until the function gives something. */
  async waitFor<Result>(get: () => Result | undefined | null | false, what: string): Promise<Result> {
    const end = Date.now() + PATIENCE_MS;
    for (;;) {
      const result = get();
      if (result) return result;
      if (Date.now() > end) {
        const seen = this.getTexts().join(' | ').slice(0, 1500);
        throw new Error(`Waited in vain for ${what}. The phone shows: ${seen}\n${this.faults.join('\n')}`);
      }
      await sleep(20);
    }
  }

  // What a worker does

  /** Presses the topmost view that fits and takes presses. */
  async press(wanted: Wanted): Promise<void> {
    const findPressable = () =>
      this.findAll(wanted)
        .filter(view => this.findPressTaker(view))
        .at(-1);
    await this.pressView(await this.waitFor(findPressable, `${wanted} to press`));
  }
  async pressView(view: ViewNode): Promise<void> {
    const taker = this.findPressTaker(view);
    if (!taker) throw new Error(`Nothing takes a press at ${view.name} ${view.props.testID ?? ''}`);
    if (taker.name === 'MLRNMarkerView') return this.fire(taker, 'topPress');
    if (taker.name === 'RNGestureHandlerButton') return tapGestureButton(this.device, taker.tag);
    const touch = {identifier: 0, target: view.tag, pageX: 50, pageY: 50, timestamp: Date.now()};
    await this.fire(view, 'topTouchStart', {...touch, touches: [touch], changedTouches: [touch]});
    await this.fire(view, 'topTouchEnd', {...touch, touches: [], changedTouches: [touch]});
  }
  async type(wanted: Wanted, text: string): Promise<void> {
    const field = await this.waitFor(
      () => [...walk(this.findAll(wanted))].filter(({name}) => name === 'AndroidTextInput').at(-1),
      `${wanted} to type into`,
    );
    await this.fire(field, 'topFocus');
    await this.fire(field, 'topChange', {text, eventCount: 1});
  }
  /** Holds a code in front of the camera. */
  async scan(data: string, type = 'qr'): Promise<void> {
    const camera = await this.waitFor(() => this.getCamera(), 'a camera that reads codes');
    const bounds = {origin: {x: 180, y: 420}, size: {width: 50, height: 50}};
    await this.fire(camera, 'topBarcodeScanned', {data, raw: data, type, bounds, cornerPoints: []});
  }
  getCamera(): ViewNode | undefined {
    return this.getViews()
      .filter(({name}) => name === 'ViewManagerAdapter_ExpoCamera')
      .at(-1);
  }
  /** The phone's back button. */
  goBack(): void {
    this.device.emit('hardwareBackPress', null);
  }
  /** Leaves the app for a while. */
  async leave(ms = 100): Promise<void> {
    this.device.setAppState('background');
    await sleep(ms);
    this.device.setAppState('active');
  }
  /** Closes the app and opens it again while its process is still running. */
  reopen(): void {
    this.device.setAppState('background');
    this.app.stop();
    this.device.setAppState('active');
    this.app.start();
  }
  async answerDialog(name: SystemDialog['name'], answer: unknown): Promise<void> {
    const {dialogs} = this.device;
    const dialog = await this.waitFor(() => dialogs.find(each => each.name === name), `the system's dialog "${name}"`);
    dialogs.splice(dialogs.indexOf(dialog), 1);
    dialog.answer(answer);
  }
  turnTo(degrees: number): void {
    turnTo(this.device, degrees);
  }
  switchBluetooth(state: 'PoweredOn' | 'PoweredOff'): void {
    switchBluetooth(this.device, state);
  }
  hearBeacon(iotId: number): void {
    hearBeacon(this.device, iotId);
  }

  /** An event of a native view. */
  async fire(view: ViewNode, type: string, event?: object): Promise<void> {
    this.views.fire(view, type, event);
    await sleep(0);
  }

  /** A view with all that it stands in, outermost first. */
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
  /** The innermost view around this one that a finger on it reaches. */
  private findPressTaker(view: ViewNode): ViewNode | undefined {
    const path = this.getPath(view);
    const isCovered = path.some((node, depth) => {
      const siblings = path[depth - 1]?.children ?? [];
      return siblings.slice(siblings.indexOf(node) + 1).some(isCover);
    });
    // A marker of the map takes the touch itself, and what is drawn in it gets none.
    const marker = path.find(({name}) => name === 'MLRNMarkerView');
    const taker = marker ?? path.filter(({name, props}) => name === 'RNGestureHandlerButton' || props.onClick).at(-1);
    const {enabled, accessibilityState} = taker?.props ?? {};
    const isDisabled = enabled === false || (accessibilityState as {disabled?: boolean} | undefined)?.disabled === true;
    return isCovered || isDisabled ? undefined : taker;
  }
}
