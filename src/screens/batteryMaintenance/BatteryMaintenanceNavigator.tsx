import {createStackNavigator} from '@react-navigation/stack';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {stackScreenOptions} from '../../app/navigation/stackScreenOptions';
import {BatteryMaintenanceStartScreen} from './BatteryMaintenanceStartScreen';
import {BatteriesToChargeScanScreen, BatteriesToHoldScanScreen} from './bulk/BatteriesSendScanScreen';

const Stack = createStackNavigator<AppParamList>();

export const BatteryMaintenanceNavigator = () => (
  <Stack.Navigator initialRouteName="BatteryMaintenanceStartScreen" screenOptions={stackScreenOptions}>
    <Stack.Screen name="BatteryMaintenanceStartScreen" component={BatteryMaintenanceStartScreen} />
    <Stack.Screen name="BatteryMaintenanceToChargeScanScreen" component={BatteriesToChargeScanScreen} />
    <Stack.Screen name="BatteryMaintenanceToHoldScanScreen" component={BatteriesToHoldScanScreen} />
  </Stack.Navigator>
);
