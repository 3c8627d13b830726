import {createStackNavigator} from '@react-navigation/stack';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {stackScreenOptions} from '../../app/navigation/stackScreenOptions';
import {AreasStatisticsScreen} from './AreasStatisticsScreen';

const Stack = createStackNavigator<AppParamList>();

export const AreasStatisticNavigator = () => (
  <Stack.Navigator initialRouteName="AreasStatisticsScreen" screenOptions={stackScreenOptions}>
    <Stack.Screen name="AreasStatisticsScreen" component={AreasStatisticsScreen} />
  </Stack.Navigator>
);
