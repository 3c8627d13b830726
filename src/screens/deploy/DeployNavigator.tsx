import {createStackNavigator} from '@react-navigation/stack';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {stackScreenOptions} from '../../app/navigation/stackScreenOptions';
import {DeploySessionMapScreen} from './DeploySessionMapScreen';

const Stack = createStackNavigator<AppParamList>();

export const DeployNavigator = () => (
  <Stack.Navigator initialRouteName="DeploySessionMapScreen" screenOptions={stackScreenOptions}>
    <Stack.Screen name="DeploySessionMapScreen" component={DeploySessionMapScreen} />
  </Stack.Navigator>
);
