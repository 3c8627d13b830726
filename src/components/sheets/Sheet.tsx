import BottomSheet, {type BottomSheetBackgroundProps, type BottomSheetProps} from '@gorhom/bottom-sheet';
import {createContext, type Ref, useContext} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors, webCSS} from '../../uikit';
import {HandleBar, type HandleBarProps} from './HandleBar';

export interface SheetProps extends BottomSheetProps {
  ref?: Ref<BottomSheet>;
  handle: HandleBarProps;
}

const HandleContext = createContext<HandleBarProps>({height: 0});

// The library takes a component, not an element: a new one for each drawing would lose a press under way.
const Handle = () => <HandleBar {...useContext(HandleContext)} />;

// The library's own one calls itself a slider.
const Background = ({pointerEvents, style}: BottomSheetBackgroundProps) => <View style={[style, {pointerEvents}]} />;

// The library only hides what lies below the screen. A browser still scrolls there, to a focused control for example,
// and would leave the sheet standing over the top of the screen. The long names outlast the library's `overflow`.
const unscrollable = webCSS({overflowX: 'clip', overflowY: 'clip'});

/** The library's bottom sheet with the app's handle and background. */
export const Sheet = ({handle, ...rest}: SheetProps) => (
  <HandleContext value={handle}>
    <BottomSheet
      enableDynamicSizing={false}
      // One accessible element would hide all that the sheet holds from screen readers and test drivers.
      accessible={false}
      accessibilityLabel={null}
      accessibilityRole={null}
      containerStyle={unscrollable}
      backgroundComponent={Background}
      backgroundStyle={styles.background}
      handleComponent={Handle}
      {...rest}
    />
  </HandleContext>
);

const styles = StyleSheet.create({background: {borderRadius: 16, backgroundColor: Colors.layer.floor1}});
