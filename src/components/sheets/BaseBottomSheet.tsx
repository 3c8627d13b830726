import BottomSheet, {type BottomSheetBackgroundProps, type BottomSheetProps} from '@gorhom/bottom-sheet';
import {createContext, type Ref, useContext} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors, webCSS} from '../../uikit';
import {HandleBar, type HandleBarProps} from './HandleBar';
import {useDragUntilClosing} from './useDragUntilClosing';

export interface BaseBottomSheetProps extends BottomSheetProps {
  ref?: Ref<BottomSheet>;
  handle: HandleBarProps;
}

const HandleBarPropsContext = createContext<HandleBarProps>({height: 0});

// The library expects a component, not an element. This component gets its props from a context, so that it stays the
// same on each render. Otherwise, the handle would be remounted, which would cancel a press on its close button.
function SheetHandle() {
  const handle = useContext(HandleBarPropsContext);
  return <HandleBar {...handle} />;
}

// Replaces the library's background, which screen readers announce as a slider.
const SheetBackground = ({pointerEvents, style}: BottomSheetBackgroundProps) => (
  <View style={[style, {pointerEvents}]} />
);

// `clip` prevents browsers from scrolling the sheet up over the top of the screen when a control in it receives focus.
// Set `overflowX` and `overflowY`, because the library overrides `overflow` with `hidden`, which allows such scrolling.
const unscrollableStyle = webCSS({overflowX: 'clip', overflowY: 'clip'});

/** Bottom sheet with the app's handle and background. */
export const BaseBottomSheet = ({handle, ...rest}: BaseBottomSheetProps) => (
  <HandleBarPropsContext value={handle}>
    <BottomSheet
      enableDynamicSizing={false}
      gestureEventsHandlersHook={useDragUntilClosing}
      // If the sheet were a single accessible element, its content would be hidden from screen readers and test
      // drivers.
      accessible={false}
      accessibilityLabel={null}
      accessibilityRole={null}
      containerStyle={unscrollableStyle}
      backgroundComponent={SheetBackground}
      backgroundStyle={styles.background}
      handleComponent={SheetHandle}
      {...rest}
    />
  </HandleBarPropsContext>
);

const styles = StyleSheet.create({background: {borderRadius: 16, backgroundColor: Colors.layer.floor1}});
