import BottomSheet, {type BottomSheetBackgroundProps, type BottomSheetProps} from '@gorhom/bottom-sheet';
import {createContext, type Ref, useContext} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors} from '../../uikit';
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

/** The library's bottom sheet with the app's handle and background. */
export const Sheet = ({handle, ...rest}: SheetProps) => (
  <HandleContext value={handle}>
    <BottomSheet
      enableDynamicSizing={false}
      // One accessible element would hide all that the sheet holds from screen readers and test drivers.
      accessible={false}
      accessibilityLabel={null}
      accessibilityRole={null}
      backgroundComponent={Background}
      backgroundStyle={styles.background}
      handleComponent={Handle}
      {...rest}
    />
  </HandleContext>
);

const styles = StyleSheet.create({background: {borderRadius: 16, backgroundColor: Colors.layer.floor1}});
