import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useCallback, useEffect, useState} from 'react';
import {useIntl} from 'react-intl';
import {ScrollView, View} from 'react-native';
import {useDispatch, useSelector, useStore} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {AppScreen} from '../../components/screen/AppScreen';
import type {RootState} from '../../rdx/rootState';
import {
  dismissChargerCityStatisticsError,
  getChargerCityStatisticsAsync,
  setChargerStatisticsTimeRange,
} from '../../rdx/statistics/charger/actions';
import {toCityStatisticsRequest} from '../../rdx/statistics/charger/filters';
import {
  selectChargerCityStatistics,
  selectChargerCityStatisticsError,
  selectChargerCityStatisticsIsLoading,
  selectChargerStatisticsState,
  selectEndTime,
  selectStartTime,
} from '../../rdx/statistics/charger/selectors';
import {getTodayPeriod} from '../../rdx/statistics/period';
import {formatUserFullName} from '../../utils/formatUserFullName';
import {useLatestRef} from '../../utils/hooks/useLatestRef';
import {useMount} from '../../utils/hooks/useMount';
import {CityStatisticsData} from './CityStatisticsData';
import {PeriodAndFiltersCard} from './PeriodAndFiltersCard';
import {StatisticsLoadingOverlay} from './StatisticsLoadingOverlay';
import {statisticsStyles} from './statisticsStyles';
import {useFiguresForSelection} from './useFiguresForSelection';
import {useFiltersState} from './useFiltersState';
import {VehicleModelsLoader} from './VehicleModelsLoader';

/** Shows managers the statistics for all workers in the city. */
export function CityStatisticsScreen() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const navigation = useNavigation();
  const {formatMessage} = useIntl();
  const {params} = useRoute<RouteProp<AppParamList, 'CityStatisticsScreen'>>();
  const startTime = useSelector(selectStartTime);
  const endTime = useSelector(selectEndTime);
  const loadedStatistics = useSelector(selectChargerCityStatistics);
  const isLoading = useSelector(selectChargerCityStatisticsIsLoading);
  const error = useSelector(selectChargerCityStatisticsError);
  const {filters, onChange, onReset} = useFiltersState();
  const cityStatistics = useFiguresForSelection(loadedStatistics, {
    startTime,
    endTime,
    filters,
    isLoading,
    error,
  });
  const [isPeriodSet, setPeriodSet] = useState(false);

  useMount(() => {
    dispatch(setChargerStatisticsTimeRange(params?.initialTimeRange ?? getTodayPeriod()));
    setPeriodSet(true);
  });
  useEffect(() => {
    if (isPeriodSet) {
      dispatch(getChargerCityStatisticsAsync.request(toCityStatisticsRequest(startTime, endTime, filters)));
    }
  }, [dispatch, isPeriodSet, startTime, endTime, filters]);

  const latestFilters = useLatestRef(filters);
  const openCharger = useCallback(
    (chargerId: number) => {
      const stored = selectChargerStatisticsState(store.getState());
      const charger = stored.cityStatistics?.chargers_performance.find(({id}) => id === chargerId);
      if (!charger) return;
      const {task_types, vehicle_models} = latestFilters.current;
      navigation.navigate('ChargerStatisticsScreen', {
        // Pass on the stored period. Its start time is null if the period moves on to the next day at midnight.
        initialTimeRange: [stored.startTime, stored.endTime],
        chargerId,
        chargerName: formatUserFullName(charger, formatMessage),
        initialFiltersState: {task_types, vehicle_models},
      });
    },
    [store, latestFilters, navigation, formatMessage],
  );

  return (
    <AppScreen headingIntlId={$tk.global.statistics} navigation={navigation}>
      <DismissibleErrorDialog error={error} onDismiss={() => dispatch(dismissChargerCityStatisticsError())} />
      <VehicleModelsLoader />
      <View style={statisticsStyles.page}>
        {isLoading && <StatisticsLoadingOverlay />}
        <ScrollView
          contentContainerStyle={statisticsStyles.content}
          testID={$tid.components.CityStatisticsData.scrollView}
        >
          <PeriodAndFiltersCard withWorkerType filters={filters} onFiltersChange={onChange} onFiltersReset={onReset} />
          {cityStatistics && (
            <CityStatisticsData
              startTime={startTime}
              endTime={endTime}
              cityStatistics={cityStatistics}
              onChargerPress={openCharger}
            />
          )}
        </ScrollView>
      </View>
    </AppScreen>
  );
}
