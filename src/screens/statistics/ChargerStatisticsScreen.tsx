import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {AppScreen} from '../../components/screen/AppScreen';
import {ChargerStatisticsScreenContent} from './ChargerStatisticsScreenContent';
import {useChargerStatistics} from './useChargerStatistics';
import {useFiltersState} from './useFiltersState';

/** Shows managers the statistics for a single worker. */
export function ChargerStatisticsScreen() {
  const navigation = useNavigation();
  const {params} = useRoute<RouteProp<AppParamList, 'ChargerStatisticsScreen'>>();
  const {filters, onChange, onReset} = useFiltersState(params.initialFiltersState);
  const {data, ...request} = useChargerStatistics({chargerId: params.chargerId, filters});
  return (
    <AppScreen heading={params.chargerName} navigation={navigation}>
      <ChargerStatisticsScreenContent
        initialTimeRange={params.initialTimeRange}
        filters={filters}
        onFiltersChange={onChange}
        onFiltersReset={onReset}
        chargerStatistics={data}
        {...request}
      />
    </AppScreen>
  );
}
