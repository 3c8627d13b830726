import type {Device} from '../Device';
import type {NativeModules} from '../nativeModules';

interface Animation {
  toValue?: number;
  /** The whole course of the animation, a value for each sixtieth of a second. */
  frames?: number[];
}
type OnEnd = (result: {finished: boolean; value?: number}) => void;

const SPRING_MS = 300;

/** React Native's animations that run without JavaScript. They draw nothing here, but end when they would. */
export const animations = (device: Device): NativeModules => {
  const running = new Map<number, OnEnd>();
  const end = (id: number, result: Parameters<OnEnd>[0]) => {
    const tell = running.get(id);
    if (running.delete(id)) device.guard(() => tell!(result));
  };
  return {
    NativeAnimatedModule: {
      /** Left out, so that the calls come one by one. */
      queueAndExecuteBatchedOperations: undefined,
      startOperationBatch() {},
      finishOperationBatch() {},
      createAnimatedNode() {},
      updateAnimatedNodeConfig() {},
      getValue: (_node: number, tell: (value: number) => void) => tell(0),
      startListeningToAnimatedNodeValue() {},
      stopListeningToAnimatedNodeValue() {},
      connectAnimatedNodes() {},
      disconnectAnimatedNodes() {},
      startAnimatingNode(id: number, _node: number, {toValue, frames}: Animation, onEnd: OnEnd) {
        running.set(id, onEnd);
        const duration = frames ? (frames.length * 1000) / 60 : SPRING_MS;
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
