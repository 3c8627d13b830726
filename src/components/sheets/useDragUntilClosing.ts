import {
  type GestureEventsHandlersHookType,
  useBottomSheetInternal,
  useGestureEventsHandlersDefault,
} from '@gorhom/bottom-sheet';
import {useMemo} from 'react';
import {useSharedValue} from 'react-native-reanimated';

type DragHandler = ReturnType<GestureEventsHandlersHookType>['handleOnStart'];

/**
 * Lets the worker drag a sheet until it starts to close. If they could also drag it while it closes, the library would
 * return it to its previous height afterwards, and it would stay open without content.
 */
export const useDragUntilClosing: GestureEventsHandlersHookType = () => {
  const {handleOnStart, handleOnChange, handleOnEnd, handleOnFinalize} = useGestureEventsHandlersDefault();
  const {animatedAnimationState} = useBottomSheetInternal();
  const isDragIgnored = useSharedValue(false);

  return useMemo(() => {
    const ignoreIfClosing =
      (handler: DragHandler): DragHandler =>
      (source, event) => {
        'worklet';
        // Also ignore the rest of the drag if the sheet opens again in the meantime.
        isDragIgnored.value ||= animatedAnimationState.value.nextIndex === -1;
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
  }, [animatedAnimationState, isDragIgnored, handleOnStart, handleOnChange, handleOnEnd, handleOnFinalize]);
};
