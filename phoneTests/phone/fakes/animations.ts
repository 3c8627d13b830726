import type {Device} from '../Device';
import type {NativeModules} from '../nativeModules';

interface AnimationConfig {
  toValue?: number;
  /** Values of the animation, one for each frame at 60 frames per second. */
  frames?: number[];
}
type OnAnimationEnd = (result: {finished: boolean; value?: number}) => void;

const SPRING_DURATION_MS = 300;

/** Fake for React Native's native animations. They don't move anything, but take as long as on a phone. */
export const createFakeAnimations = (device: Device): NativeModules => {
  const running = new Map<number, OnAnimationEnd>();
  const end = (id: number, result: Parameters<OnAnimationEnd>[0]) => {
    const callback = running.get(id);
    if (running.delete(id)) device.runAppCode(() => callback!(result));
  };
  return {
    NativeAnimatedModule: {
      /** Undefined, so that React Native calls each function separately instead of sending batches. */
      queueAndExecuteBatchedOperations: undefined,
      startOperationBatch() {},
      finishOperationBatch() {},
      createAnimatedNode() {},
      updateAnimatedNodeConfig() {},
      getValue: (_node: number, callback: (value: number) => void) => callback(0),
      startListeningToAnimatedNodeValue() {},
      stopListeningToAnimatedNodeValue() {},
      connectAnimatedNodes() {},
      disconnectAnimatedNodes() {},
      startAnimatingNode(id: number, _node: number, {toValue, frames}: AnimationConfig, onEnd: OnAnimationEnd) {
        running.set(id, onEnd);
        const duration = frames ? (frames.length * 1000) / 60 : SPRING_DURATION_MS;
        device.timers.runNatively(() => end(id, {finished: true, value: toValue}), duration);
      },
      stopAnimation: (id: number) => end(id, {finished: false}),
      setAnimatedNodeValue() {},
      setAnimatedNodeOffset() {},
      flattenAnimatedNodeOffset() {},
      extractAnimatedNodeOffset() {},
      connectAnimatedNodeToView() {},
      disconnectAnimatedNodeFromView() {},
      restoreDefaultValues() {},
      dropAnimatedNode() {},
      addAnimatedEventToView() {},
      removeAnimatedEventFromView() {},
    },
  };
};
