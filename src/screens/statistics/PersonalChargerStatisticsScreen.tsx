import {useNavigation} from '@react-navigation/native';
import {useDispatch, useSelector} from 'react-redux';

import {AppScreen} from '../../components/screen/AppScreen';
import {getProfileFullName, getUserProfileId} from '../../rdx/profile/selectors';
import {getStatisticsVehicleModelsAsync} from '../../rdx/statistics/charger/actions';
import {useMount} from '../../utils/hooks/useMount';
import {ChargerStatisticsScreenContent} from './ChargerStatisticsScreenContent';
import {useChargerPersonalStatistics} from './useChargerStatistics';
import {useFiltersState} from './useFiltersState';

/** What the worker did. */
export function PersonalChargerStatisticsScreen() {
  const dispatch = useDispatch();
  const chargerId = useSelector(getUserProfileId);
  const {filters, onChange, onReset} = useFiltersState();
  const {data, ...request} = useChargerPersonalStatistics({chargerId, filters});
  useMount(() => {
    dispatch(getStatisticsVehicleModelsAsync.request());
  });
  return (
    <AppScreen heading={useSelector(getProfileFullName)} navigation={useNavigation()}>
      <ChargerStatisticsScreenContent
        filters={filters}
        onFiltersChange={onChange}
        onFiltersReset={onReset}
        chargerStatistics={data}
        {...request}
      />
    </AppScreen>
  );
}
