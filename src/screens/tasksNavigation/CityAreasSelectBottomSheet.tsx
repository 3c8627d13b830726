import {BottomSheetScrollView} from '@gorhom/bottom-sheet';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {MapBottomSheet} from '../../components/sheets/MapBottomSheet';
import {Text} from '../../uikit';

export const CityAreasSelectBottomSheet = ({children}: {children: ReactNode}) => (
  <MapBottomSheet
    isInitiallyOpen
    minimizedHeight={300}
    backdropPressBehavior="none"
    renderContent={({isBottomSheetScrollable}) => (
      <>
        <Text
          type="HeadingS"
          style={styles.title}
          intlId={$tk.views.TasksNavigationCityAreaSelectScreen.areaSelectTitle}
        />
        <BottomSheetScrollView scrollEnabled={isBottomSheetScrollable}>
          {children}
          <View style={styles.spacer} />
        </BottomSheetScrollView>
      </>
    )}
  />
);

const styles = StyleSheet.create({
  title: {paddingHorizontal: 24, paddingBottom: 12},
  // Makes room for the button that covers the end of the sheet.
  spacer: {height: 70},
});
