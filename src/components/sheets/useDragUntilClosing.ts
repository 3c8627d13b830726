import {
  type GestureEventsHandlersHookType,
  useBottomSheetInternal,
  useGestureEventsHandlersDefault,
} from '@gorhom/bottom-sheet';
import {useMemo} from 'react';
import {useSharedValue} from 'react-native-reanimated';

import {CLOSED} from './useSheetControls';

type DragHandler = ReturnType<GestureEventsHandlersHookType>['handleOnStart'];

/**
 * Lets the worker drag a sheet until it starts to close. Their finger may still be on the sheet at that moment. If they
 * could go on dragging, the sheet would stay open or open again, without its content.
 */
export const useDragUntilClosing: GestureEventsHandlersHookType = () => {
  const {handleOnStart, handleOnChange, handleOnEnd, handleOnFinalize} = useGestureEventsHandlersDefault();
  const {animatedAnimationState, animatedIndex} = useBottomSheetInternal();
  const isDragIgnored = useSharedValue(false);

  return useMemo(() => {
    const ignoreIfClosing =
      (handler: DragHandler): DragHandler =>
      (source, event) => {
        'worklet';
        // Also ignore the rest of the drag if the sheet opens again in the meantime.
        isDragIgnored.value ||= animatedAnimationState.value.nextIndex === CLOSED || animatedIndex.value === CLOSED;
        if (!isDragIgnored.value) handler(source, event);
      };
    const startDrag = ignoreIfClosing(handleOnStart);
    return {
      handleOnStart: (source, event) => {
        'worklet';
        isDragIgnored.value = false;
        startDrag(source, event);
      },
      handleOnChange: ignoreIfClosing(handleOnChange),
      handleOnEnd: ignoreIfClosing(handleOnEnd),
      handleOnFinalize,
    };
  }, [
    animatedAnimationState,
    animatedIndex,
    isDragIgnored,
    handleOnStart,
    handleOnChange,
    handleOnEnd,
    handleOnFinalize,
  ]);
};
