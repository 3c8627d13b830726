import {memo, type Ref, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet, View, type ViewProps} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Svg, {Path} from 'react-native-svg';

import {captureView} from '../../platform/captureView';
import {Colors, Image} from '../../uikit';

const STROKE_WIDTH = 4;

export interface CanvasViewHandle {
  clearDrawingAsync(): Promise<void>;
  /** Returns the URI of an image that includes the drawing. */
  saveDrawingAsync(): Promise<string>;
}

interface CanvasViewProps extends Omit<ViewProps, 'ref' | 'children'> {
  ref?: Ref<CanvasViewHandle>;
  imageUri: string;
  onStrokeDrawn: () => void;
}

/** Image that the worker can draw on. */
export const CanvasView = memo(function CanvasView({
  ref,
  imageUri,
  onStrokeDrawn,
  style,
  ...viewProps
}: CanvasViewProps) {
  const canvas = useRef<View>(null);
  /** SVG path data of each stroke. */
  const [strokes, setStrokes] = useState<string[]>([]);

  useImperativeHandle(
    ref,
    () => ({
      clearDrawingAsync: async () => setStrokes([]),
      async saveDrawingAsync() {
        if (!canvas.current) throw new Error('The canvas is gone');
        return captureView(canvas.current);
      },
    }),
    [],
  );

  const drawGesture = Gesture.Pan()
    .runOnJS(true)
    .minDistance(0)
    .maxPointers(1)
    .onBegin(({x, y}) => setStrokes(list => [...list, `M${x} ${y}L${x} ${y}`]))
    .onUpdate(({x, y}) => setStrokes(list => [...list.slice(0, -1), `${list.at(-1) ?? `M${x} ${y}`}L${x} ${y}`]))
    .onFinalize(onStrokeDrawn);

  return (
    <GestureDetector gesture={drawGesture}>
      <View ref={canvas} collapsable={false} {...viewProps} style={[styles.canvas, style]}>
        <Image uri={imageUri} resizeMode="contain" style={styles.layer} />
        <View style={styles.layer}>
          <Svg width="100%" height="100%">
            {strokes.map((path, index) => (
              <Path
                key={index}
                d={path}
                stroke={Colors.red500}
                strokeWidth={STROKE_WIDTH}
                strokeLinecap="round"
                strokeLinejoin="round"
                fill="none"
              />
            ))}
          </Svg>
        </View>
      </View>
    </GestureDetector>
  );
});

const styles = StyleSheet.create({
  canvas: {flex: 1},
  layer: {position: 'absolute', top: 0, left: 0, width: '100%', height: '100%'},
});
