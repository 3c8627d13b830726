import type {Device} from '../Device';
import type {NativeModules} from '../nativeModules';

const State = {UNDETERMINED: 0, BEGAN: 2, ACTIVE: 4, END: 5};

/**
 * Fake for the gesture library. Stores the view that each gesture handler is attached to, so `tapGestureView` can
 * find the handler.
 */
export const createFakeGestures = ({gestureHandlers}: Device): NativeModules => ({
  RNGestureHandlerModule: {
    install: () => true,
    createGestureHandler: (name: string, tag: number) => void gestureHandlers.set(tag, {name}),
    attachGestureHandler(tag: number, view: number) {
      const handler = gestureHandlers.get(tag);
      if (handler) handler.view = view;
    },
    updateGestureHandler() {},
    dropGestureHandler: (tag: number) => void gestureHandlers.delete(tag),
    flushOperations() {},
    handleSetJSResponder() {},
    handleClearJSResponder() {},
  },
});

/** Taps a button or another view of the gesture library. */
export function tapGestureView(device: Device, tappedView: number): void {
  const steps = [State.UNDETERMINED, State.BEGAN, State.ACTIVE, State.END];
  for (const [handlerTag, {name, view}] of device.gestureHandlers) {
    if (view !== tappedView || !/^(NativeView|Tap)GestureHandler$/.test(name)) continue;
    steps.slice(1).forEach((state, index) =>
      device.emit('onGestureHandlerStateChange', {
        handlerTag,
        target: view,
        state,
        oldState: steps[index],
        pointerInside: true,
      }),
    );
  }
}
