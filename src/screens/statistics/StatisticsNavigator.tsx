import {createStackNavigator} from '@react-navigation/stack';
import {useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {stackScreenOptions} from '../../app/navigation/stackScreenOptions';
import {isUserManager} from '../../rdx/profile/selectors';
import {lazyComponent} from '../../utils/lazyComponent';
import {ChargerStatisticsScreen} from './ChargerStatisticsScreen';
import {CityStatisticsScreen} from './CityStatisticsScreen';
import {PersonalChargerStatisticsScreen} from './PersonalChargerStatisticsScreen';

// It brings the map along.
const SessionItemDetailScreen = lazyComponent(
  async () => (await import('./SessionItemDetailScreen')).SessionItemDetailScreen,
);

const Stack = createStackNavigator<AppParamList>();

export function StatisticsNavigator() {
  const isManager = useSelector(isUserManager);
  return (
    <Stack.Navigator initialRouteName="CityStatisticsScreen" screenOptions={stackScreenOptions}>
      <Stack.Screen
        name="CityStatisticsScreen"
        component={isManager ? CityStatisticsScreen : PersonalChargerStatisticsScreen}
      />
      <Stack.Screen name="ChargerStatisticsScreen" component={ChargerStatisticsScreen} />
      <Stack.Screen name="SessionItemDetailScreen" component={SessionItemDetailScreen} />
    </Stack.Navigator>
  );
}
