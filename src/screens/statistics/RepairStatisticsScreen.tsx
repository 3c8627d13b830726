import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {ScrollView, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {LoadingOverlay} from '../../components/modals/LoadingOverlay';
import {AppScreen} from '../../components/screen/AppScreen';
import {
  dismissMechanicCityStatisticsError,
  getMechanicCityStatistics,
  setMechanicStatisticsEndTime,
  setMechanicStatisticsTimeRange,
} from '../../rdx/statistics/mechanic/actions';
import {
  selectEndTime,
  selectMechanicCityStatistics,
  selectMechanicCityStatisticsError,
  selectMechanicCityStatisticsIsLoading,
  selectStartTime,
} from '../../rdx/statistics/mechanic/selectors';
import {getTodayPeriod} from '../../rdx/statistics/period';
import {toPeriodRequestParams} from '../../rdx/statistics/toPeriodRequestParams';
import {useMount} from '../../utils/hooks/useMount';
import {HeadingBackground} from './HeadingBackground';
import {PeriodSection} from './PeriodSection';
import {RepairStatisticsData} from './RepairStatisticsData';
import {statisticsStyles} from './statisticsStyles';
import {useFiguresForSelection} from './useFiguresForSelection';

/** Shows mechanics and managers the repairs in the whole city. */
export function RepairStatisticsScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const {params} = useRoute<RouteProp<AppParamList, 'RepairStatisticsScreen'>>();
  const startTime = useSelector(selectStartTime);
  const endTime = useSelector(selectEndTime);
  const loadedStatistics = useSelector(selectMechanicCityStatistics);
  const isLoading = useSelector(selectMechanicCityStatisticsIsLoading);
  const error = useSelector(selectMechanicCityStatisticsError);
  const cityStatistics = useFiguresForSelection(loadedStatistics, {startTime, endTime, isLoading, error});
  const [isPeriodSet, setPeriodSet] = useState(false);

  useMount(() => {
    dispatch(setMechanicStatisticsTimeRange(params?.initialTimeRange ?? getTodayPeriod()));
    setPeriodSet(true);
  });
  useEffect(() => {
    if (isPeriodSet) dispatch(getMechanicCityStatistics.request(toPeriodRequestParams(startTime, endTime)));
  }, [dispatch, isPeriodSet, startTime, endTime]);

  return (
    <AppScreen headingIntlId={$tk.global.statistics} navigation={navigation}>
      <DismissibleErrorDialog error={error} onDismiss={() => dispatch(dismissMechanicCityStatisticsError())} />
      {/* The loading overlay covers only this view, so the menu stays usable. */}
      <View style={statisticsStyles.page}>
        <ScrollView contentContainerStyle={statisticsStyles.content}>
          <HeadingBackground>
            <PeriodSection
              startTime={startTime}
              endTime={endTime}
              onRefreshPress={() => dispatch(setMechanicStatisticsEndTime(Date.now()))}
              onChangeInterval={interval => dispatch(setMechanicStatisticsTimeRange(interval))}
            />
          </HeadingBackground>
          {isPeriodSet && cityStatistics && (
            <RepairStatisticsData startTime={startTime} endTime={endTime} cityStatistics={cityStatistics} />
          )}
        </ScrollView>
        {isLoading && <LoadingOverlay />}
      </View>
    </AppScreen>
  );
}
