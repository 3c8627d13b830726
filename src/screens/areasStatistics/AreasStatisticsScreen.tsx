import {useNavigation} from '@react-navigation/native';
import {useCallback, useEffect} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {LoadingOverlay} from '../../components/modals/LoadingOverlay';
import {AppScreen} from '../../components/screen/AppScreen';
import {RefreshControl} from '../../components/screen/RefreshControl';
import type {AreaVehicleCounts} from '../../gen/didodoVazaz/records/AreaVehicleCounts';
import {
  areasStatisticsClosedAction,
  areasStatisticsDismissErrorAction,
  getAreasStatisticsActionAsync,
} from '../../rdx/areasStatistics/actions';
import {
  selectAreasStatistics,
  selectAreasStatisticsError,
  selectAreasStatisticsIsLoaded,
  selectAreasStatisticsIsLoading,
} from '../../rdx/areasStatistics/selectors';
import {Colors, Icon, ListItem, Text} from '../../uikit';
import {useUnmount} from '../../utils/hooks/useUnmount';

const intlIds = $tk.views.AreasStatisticsScreen;

const AreaRow = ({area}: {area: AreaVehicleCounts}) => (
  <ListItem
    interactive={false}
    title={area.area_name}
    left={
      area.excess_vehicle_count === 0 ? (
        <Icon name="circle-check-filled" size={24} color={Colors.bg.positivePrimary} />
      ) : (
        <Icon name="alert-filled" size={24} color={Colors.red900} />
      )
    }
    subtitleIntlId={intlIds.vehiclesToRebalance}
    subtitleIntlValues={{
      toRebalance: area.excess_vehicle_count,
      total: area.total_vehicle_count,
      allowed: area.allowed_vehicle_count,
    }}
  />
);

/** Shows which areas of the city have too many vehicles. */
export function AreasStatisticsScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const statistics = useSelector(selectAreasStatistics);
  const isLoading = useSelector(selectAreasStatisticsIsLoading);
  const isLoaded = useSelector(selectAreasStatisticsIsLoaded);
  const error = useSelector(selectAreasStatisticsError);
  const load = useCallback(() => dispatch(getAreasStatisticsActionAsync.request()), [dispatch]);
  useEffect(() => {
    load();
  }, [load]);
  useUnmount(() => dispatch(areasStatisticsClosedAction()));
  return (
    <AppScreen navigation={navigation} headingIntlId={$tk.screenTitles.areasStatistics}>
      {/* The loading overlay covers only this view, so the worker can still open the menu. */}
      <View style={styles.content}>
        <FlatList
          data={statistics}
          keyExtractor={({area_name}) => area_name}
          renderItem={({item}) => <AreaRow area={item} />}
          ListEmptyComponent={
            isLoaded ? <Text type="BodyMRegular" style={styles.empty} intlId={intlIds.noDataMessage} /> : null
          }
          contentContainerStyle={[styles.list, statistics.length === 0 && styles.emptyList]}
          refreshControl={<RefreshControl refreshing={isLoading} onRefresh={load} />}
        />
        {isLoading && <LoadingOverlay />}
      </View>
      <DismissibleErrorDialog error={error} onDismiss={() => dispatch(areasStatisticsDismissErrorAction())} />
    </AppScreen>
  );
}

const styles = StyleSheet.create({
  content: {flex: 1},
  list: {paddingHorizontal: 24},
  emptyList: {flexGrow: 1, justifyContent: 'center'},
  empty: {textAlign: 'center'},
});
