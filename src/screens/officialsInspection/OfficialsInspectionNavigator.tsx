import {createStackNavigator} from '@react-navigation/stack';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {stackScreenOptions} from '../../app/navigation/stackScreenOptions';
import {OfficialsInspectionQrScannerScreen} from './OfficialsInspectionQrScannerScreen';
import {OfficialsInspectionScreen} from './OfficialsInspectionScreen';

const Stack = createStackNavigator<AppParamList>();

export const OfficialsInspectionNavigator = () => (
  <Stack.Navigator
    initialRouteName="OfficialsInspectionQrScannerScreen"
    screenOptions={{...stackScreenOptions, animation: 'none'}}
  >
    <Stack.Screen name="OfficialsInspectionQrScannerScreen" component={OfficialsInspectionQrScannerScreen} />
    <Stack.Screen name="OfficialsInspectionScreen" component={OfficialsInspectionScreen} />
  </Stack.Navigator>
);
