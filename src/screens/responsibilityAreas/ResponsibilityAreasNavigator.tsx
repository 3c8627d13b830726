import {createStackNavigator} from '@react-navigation/stack';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {stackScreenOptions} from '../../app/navigation/stackScreenOptions';
import {ResponsibilityAreaDriverSelectScreen} from './ResponsibilityAreaDriverSelectScreen';
import {ResponsibilityAreaScheduleCreateScreen} from './ResponsibilityAreaScheduleCreateScreen';
import {ResponsibilityAreaScheduleUpdateScreen} from './ResponsibilityAreaScheduleUpdateScreen';
import {ResponsibilityAreasScreen} from './ResponsibilityAreasScreen';

const Stack = createStackNavigator<AppParamList>();

export const ResponsibilityAreasNavigator = () => (
  <Stack.Navigator initialRouteName="ResponsibilityAreasScreen" screenOptions={stackScreenOptions}>
    <Stack.Screen name="ResponsibilityAreasScreen" component={ResponsibilityAreasScreen} />
    <Stack.Screen name="ResponsibilityAreaDriverSelectScreen" component={ResponsibilityAreaDriverSelectScreen} />
    <Stack.Screen name="ResponsibilityAreaScheduleCreateScreen" component={ResponsibilityAreaScheduleCreateScreen} />
    <Stack.Screen name="ResponsibilityAreaScheduleUpdateScreen" component={ResponsibilityAreaScheduleUpdateScreen} />
  </Stack.Navigator>
);
