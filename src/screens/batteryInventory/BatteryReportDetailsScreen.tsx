import {type RouteProp, useFocusEffect, useNavigation, useRoute} from '@react-navigation/native';
import {useCallback} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {MediaCarousel} from '../../components/media/MediaCarousel';
import {LoadingOverlay} from '../../components/modals/LoadingOverlay';
import {Footer} from '../../components/screen/Footer';
import {Section} from '../../components/screen/Section';
import {
  dismissLoadBatteryInventoryReportDetailsErrorAction,
  loadBatteryInventoryReportDetailsAsyncAction,
} from '../../rdx/batteryInventory/reports/actions';
import {
  selectBatteryInventoryReportDetailsLoadErrorById,
  selectBatteryInventoryReportDetailsLoadingById,
} from '../../rdx/batteryInventory/reports/selectors';
import {ReportType} from '../../rdx/batteryInventory/reports/types';
import {selectIsTasksNavigationEnabled} from '../../rdx/charger/selectors';
import type {RootState} from '../../rdx/rootState';
import {initNavigationStartAction} from '../../rdx/tasksNavigation/actions';
import {Button, Colors, useLayoutSize} from '../../uikit';
import {BackButton} from './BackButton';
import {BatteriesSection, CommentSection, SummarySection, useReportDetails} from './ReportDetailsSections';

export function BatteryReportDetailsScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const {top} = useSafeAreaInsets();
  const [{width}, handleLayout] = useLayoutSize();
  const {reportId, reportType, photoIndex, hasReturnReport} =
    useRoute<RouteProp<AppParamList, 'BatteryInventoryReportDetailsScreen'>>().params;
  const key = {reportId, reportType};
  const details = useReportDetails(key);
  const isNavigationEnabled = useSelector(selectIsTasksNavigationEnabled);
  const isLoading = useSelector((state: RootState) =>
    selectBatteryInventoryReportDetailsLoadingById(state, reportId, reportType),
  );
  const error = useSelector((state: RootState) =>
    selectBatteryInventoryReportDetailsLoadErrorById(state, reportId, reportType),
  );

  useFocusEffect(
    useCallback(() => {
      dispatch(loadBatteryInventoryReportDetailsAsyncAction.request({reportId, reportType}));
    }, [dispatch, reportId, reportType]),
  );

  const openGallery = (index?: number) => {
    // The placeholder for a report without photos calls this without an index.
    if (index === undefined) return;
    navigation.navigate('BatteryInventoryReportGalleryScreen', {...key, photoIndex: index});
  };
  return (
    <View style={styles.screen} onLayout={handleLayout}>
      <BackButton onPress={navigation.goBack} style={{top}} />
      {isLoading && !details && <LoadingOverlay />}
      {details && (
        <ScrollView contentContainerStyle={styles.content}>
          <Section isFirst style={[styles.photos, {height: width ? width * 0.8 + top : '100%'}]}>
            {/* Wait for the width, because the carousel reads `initialIndex` only when it's created. */}
            {!!width && (
              <MediaCarousel
                media={(details.image_urls ?? []).map(mediaUri => ({mediaUri}))}
                width={width}
                initialIndex={photoIndex}
                onItemPress={openGallery}
              />
            )}
          </Section>
          <SummarySection {...key} />
          <BatteriesSection {...key} />
          <CommentSection {...key} />
        </ScrollView>
      )}
      {details && isNavigationEnabled && reportType === ReportType.PICKUP && !hasReturnReport && (
        <Footer>
          <Button
            intlId={$tk.actions.beginBatterySwap}
            iconName="battery-replaceable"
            onPress={() => {
              const tasksNumber = details.charged_batteries;
              if (tasksNumber) dispatch(initNavigationStartAction({tasksNumber}));
            }}
          />
        </Footer>
      )}
      <DismissibleErrorDialog
        error={error}
        onDismiss={() => {
          dispatch(dismissLoadBatteryInventoryReportDetailsErrorAction());
          if (!details) navigation.goBack();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.layer.floor1},
  content: {flexGrow: 1},
  photos: {paddingVertical: 0, paddingHorizontal: 0},
});
