import BottomSheet, {type BottomSheetBackgroundProps, type BottomSheetProps} from '@gorhom/bottom-sheet';
import {createContext, type Ref, useContext} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors, webCSS} from '../../uikit';
import {HandleBar, type HandleBarProps} from './HandleBar';

export interface BaseBottomSheetProps extends BottomSheetProps {
  ref?: Ref<BottomSheet>;
  handle: HandleBarProps;
}

const HandleBarContext = createContext<HandleBarProps>({height: 0});

// The library takes a component, not an element: a new one for each drawing would lose a press under way.
const SheetHandle = () => <HandleBar {...useContext(HandleBarContext)} />;

// The library's own one calls itself a slider.
const SheetBackground = ({pointerEvents, style}: BottomSheetBackgroundProps) => (
  <View style={[style, {pointerEvents}]} />
);

// The library only hides what lies below the screen. A browser still scrolls there, to a focused control for example,
// and would leave the sheet standing over the top of the screen. The long names outlast the library's `overflow`.
const unscrollableStyle = webCSS({overflowX: 'clip', overflowY: 'clip'});

/** The library's bottom sheet with the app's handle and background. */
export const BaseBottomSheet = ({handle, ...rest}: BaseBottomSheetProps) => (
  <HandleBarContext value={handle}>
    <BottomSheet
      enableDynamicSizing={false}
      // One accessible element would hide all that the sheet holds from screen readers and test drivers.
      accessible={false}
      accessibilityLabel={null}
      accessibilityRole={null}
      containerStyle={unscrollableStyle}
      backgroundComponent={SheetBackground}
      backgroundStyle={styles.background}
      handleComponent={SheetHandle}
      {...rest}
    />
  </HandleBarContext>
);

const styles = StyleSheet.create({background: {borderRadius: 16, backgroundColor: Colors.layer.floor1}});
