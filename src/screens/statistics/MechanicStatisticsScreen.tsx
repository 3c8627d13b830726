import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useEffect} from 'react';
import {View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {LoadingOverlay} from '../../components/modals/LoadingOverlay';
import {AppScreen} from '../../components/screen/AppScreen';
import type {RootState} from '../../rdx/rootState';
import {
  dismissMechanicStatisticsError,
  getMechanicStatistics,
  setMechanicStatisticsEndTime,
  setMechanicStatisticsTimeRange,
} from '../../rdx/statistics/mechanic/actions';
import {
  selectEndTime,
  selectMechanicStatistics,
  selectMechanicStatisticsError,
  selectMechanicStatisticsIsLoading,
  selectStartTime,
} from '../../rdx/statistics/mechanic/selectors';
import {getTodayPeriod} from '../../rdx/statistics/period';
import {toPeriodRequestParams} from '../../rdx/statistics/toPeriodRequestParams';
import {useMount} from '../../utils/hooks/useMount';
import {HeadingBackground} from './HeadingBackground';
import {MechanicStatisticsData} from './MechanicStatisticsData';
import {MechanicStatisticsSessionHistory} from './MechanicStatisticsSessionHistory';
import {PeriodSection} from './PeriodSection';
import {statisticsStyles} from './statisticsStyles';
import {useFiguresForSelection} from './useFiguresForSelection';

/** Shows one mechanic's repairs. Changing the period here also changes it on the overview screen behind this one. */
export function MechanicStatisticsScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const {mechanicId, mechanicName, initialTimeRange} =
    useRoute<RouteProp<AppParamList, 'MechanicStatisticsScreen'>>().params;
  const startTime = useSelector(selectStartTime);
  const endTime = useSelector(selectEndTime);
  const loadedStatistics = useSelector((state: RootState) => selectMechanicStatistics(state, mechanicId));
  const isLoading = useSelector((state: RootState) => selectMechanicStatisticsIsLoading(state, mechanicId));
  const error = useSelector((state: RootState) => selectMechanicStatisticsError(state, mechanicId));
  const statistics = useFiguresForSelection(loadedStatistics, {startTime, endTime, isLoading, error});

  useMount(() => {
    dispatch(setMechanicStatisticsTimeRange(initialTimeRange ?? getTodayPeriod()));
  });
  useEffect(() => {
    dispatch(getMechanicStatistics.request({mechanic_id: mechanicId, ...toPeriodRequestParams(startTime, endTime)}));
  }, [dispatch, mechanicId, startTime, endTime]);

  return (
    <AppScreen heading={mechanicName} actionButtonIcon="arrow-left" onActionButtonPress={navigation.goBack}>
      <DismissibleErrorDialog
        error={error}
        errorType="error"
        onDismiss={() => dispatch(dismissMechanicStatisticsError({mechanic_id: mechanicId}))}
      />
      <View style={statisticsStyles.page}>
        <MechanicStatisticsSessionHistory sessionHistory={statistics?.session_history}>
          <HeadingBackground>
            <PeriodSection
              startTime={startTime}
              endTime={endTime}
              onRefreshPress={() => dispatch(setMechanicStatisticsEndTime(Date.now()))}
              onChangeInterval={interval => dispatch(setMechanicStatisticsTimeRange(interval))}
            />
          </HeadingBackground>
          {statistics && (
            <MechanicStatisticsData mechanicStatistics={statistics} startTime={startTime} endTime={endTime} />
          )}
        </MechanicStatisticsSessionHistory>
        {isLoading && <LoadingOverlay />}
      </View>
    </AppScreen>
  );
}
