import {createStackNavigator} from '@react-navigation/stack';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {stackScreenOptions} from '../../app/navigation/stackScreenOptions';
import {BatteryMaintenanceStartScreen} from './BatteryMaintenanceStartScreen';
import {BatteriesToChargeScanScreen, BatteriesToHoldScanScreen} from './bulk/ChangeBatteryStatesScanScreen';
import {BatteriesToRecycleSendScreen} from './forms/BatteriesToRecycleSendScreen';
import {BatteriesToServicedSendScreen} from './forms/BatteriesToServicedSendScreen';
import {BatteriesToServiceSendScreen} from './forms/BatteriesToServiceSendScreen';
import {BatteryInspectScanScreen} from './inspection/BatteryInspectScanScreen';
import {BatteryRepairCardScreen} from './repair/BatteryRepairCardScreen';
import {BatteryRepairIssuesScreen} from './repair/BatteryRepairIssuesScreen';
import {BatteryRepairScanScreen} from './repair/BatteryRepairScanScreen';
import {BatteryRepairUsedSparePartsScreen} from './repair/BatteryRepairUsedSparePartsScreen';

const Stack = createStackNavigator<AppParamList>();

export const BatteryMaintenanceNavigator = () => (
  <Stack.Navigator initialRouteName="BatteryMaintenanceStartScreen" screenOptions={stackScreenOptions}>
    <Stack.Screen name="BatteryMaintenanceStartScreen" component={BatteryMaintenanceStartScreen} />
    <Stack.Screen name="BatteryMaintenanceRepairScanScreen" component={BatteryRepairScanScreen} />
    <Stack.Screen name="BatteryMaintenanceRepairCardScreen" component={BatteryRepairCardScreen} />
    <Stack.Screen name="BatteryMaintenanceRepairIssuesScreen" component={BatteryRepairIssuesScreen} />
    <Stack.Screen name="BatteryMaintenanceInspectScanScreen" component={BatteryInspectScanScreen} />
    <Stack.Screen name="BatteryMaintenanceRepairUsedSparePartsScreen" component={BatteryRepairUsedSparePartsScreen} />
    <Stack.Screen name="BatteryMaintenanceToChargeScanScreen" component={BatteriesToChargeScanScreen} />
    <Stack.Screen name="BatteryMaintenanceToHoldScanScreen" component={BatteriesToHoldScanScreen} />
    <Stack.Screen name="BatteryMaintenanceToServiceSendScreen" component={BatteriesToServiceSendScreen} />
    <Stack.Screen name="BatteryMaintenanceToServicedSendScreen" component={BatteriesToServicedSendScreen} />
    <Stack.Screen name="BatteryMaintenanceToRecycleSendScreen" component={BatteriesToRecycleSendScreen} />
  </Stack.Navigator>
);
