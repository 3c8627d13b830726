import {useNavigation} from '@react-navigation/native';
import {useSelector} from 'react-redux';

import {AppScreen} from '../../components/screen/AppScreen';
import {getProfileFullName, getUserProfileId} from '../../rdx/profile/selectors';
import {ChargerStatisticsScreenContent} from './ChargerStatisticsScreenContent';
import {useChargerPersonalStatistics} from './useChargerStatistics';
import {useFiltersState} from './useFiltersState';
import {VehicleModelsLoader} from './VehicleModelsLoader';

export function PersonalChargerStatisticsScreen() {
  const navigation = useNavigation();
  const chargerId = useSelector(getUserProfileId);
  const fullName = useSelector(getProfileFullName);
  const {filters, onChange, onReset} = useFiltersState();
  const {data, ...request} = useChargerPersonalStatistics({chargerId, filters});
  return (
    <AppScreen heading={fullName} navigation={navigation}>
      <VehicleModelsLoader />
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
