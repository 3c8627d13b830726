import {createStackNavigator} from '@react-navigation/stack';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {stackScreenOptions} from '../../app/navigation/stackScreenOptions';
import {MediaViewerScreen} from '../media/MediaViewerScreen';
import {NewsScreen} from './NewsScreen';

const Stack = createStackNavigator<AppParamList>();

export const NewsStackNavigator = () => (
  <Stack.Navigator initialRouteName="NewsScreen" screenOptions={{...stackScreenOptions, animation: 'default'}}>
    <Stack.Screen name="NewsScreen" component={NewsScreen} />
    <Stack.Screen name="MediaViewerScreen" component={MediaViewerScreen} />
  </Stack.Navigator>
);
