import {memo, useCallback, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors} from '../../uikit';
import {CanvasView, type CanvasViewHandle} from './CanvasView';
import {ScreenshotDrawToolbar} from './ScreenshotDrawToolbar';

interface BugReporterDrawViewProps {
  imageUri: string;
  onPressClose: () => void;
  /** Called with the URI of the screenshot including the drawing. */
  onPressSaveDrawing: (saved: string) => void;
  onPressClearDrawing?: () => void;
}

/** Lets the worker draw on a screenshot to point out a problem. */
export const BugReporterDrawView = memo(function BugReporterDrawView({
  imageUri,
  onPressClose,
  onPressSaveDrawing,
  onPressClearDrawing,
}: BugReporterDrawViewProps) {
  const canvas = useRef<CanvasViewHandle>(null);
  const [isCanvasDirty, setIsCanvasDirty] = useState(false);
  const markDirty = useCallback(() => setIsCanvasDirty(true), []);
  const clearDrawing = async () => {
    setIsCanvasDirty(false);
    await canvas.current?.clearDrawingAsync();
    onPressClearDrawing?.();
  };
  const saveDrawing = async () => {
    if (canvas.current) onPressSaveDrawing(await canvas.current.saveDrawingAsync());
  };
  return (
    <View style={styles.view}>
      <CanvasView ref={canvas} imageUri={imageUri} onStrokeDrawn={markDirty} />
      <ScreenshotDrawToolbar
        isCanvasDirty={isCanvasDirty}
        clearDrawing={clearDrawing}
        saveDrawing={saveDrawing}
        onClosePress={onPressClose}
      />
    </View>
  );
});

const styles = StyleSheet.create({view: {flex: 1, backgroundColor: Colors.layer.floor1}});
