import {createStackNavigator} from '@react-navigation/stack';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {stackScreenOptions} from '../../app/navigation/stackScreenOptions';
import {CollectionMapScreen} from './CollectionMapScreen';

const Stack = createStackNavigator<AppParamList>();

export const CollectionNavigator = () => (
  <Stack.Navigator initialRouteName="CollectionMapScreen" screenOptions={stackScreenOptions}>
    <Stack.Screen name="CollectionMapScreen" component={CollectionMapScreen} />
  </Stack.Navigator>
);
