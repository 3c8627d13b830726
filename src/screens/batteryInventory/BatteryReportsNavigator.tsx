import {createStackNavigator} from '@react-navigation/stack';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {stackScreenOptions} from '../../app/navigation/stackScreenOptions';
import {BatteryCreateReportScreen} from './BatteryCreateReportScreen';
import {BatteryEditReportScreen} from './BatteryEditReportScreen';
import {BatteryReportDetailsScreen} from './BatteryReportDetailsScreen';
import {BatteryReportGalleryScreen} from './BatteryReportGalleryScreen';
import {BatteryReportsListScreen} from './BatteryReportsListScreen';

const Stack = createStackNavigator<AppParamList>();

export const BatteryReportsNavigator = () => (
  <Stack.Navigator initialRouteName="BatteryInventoryReportsListScreen" screenOptions={stackScreenOptions}>
    <Stack.Screen name="BatteryInventoryReportsListScreen" component={BatteryReportsListScreen} />
    <Stack.Screen name="BatteryInventoryCreateReportScreen" component={BatteryCreateReportScreen} />
    <Stack.Screen name="BatteryInventoryEditReportScreen" component={BatteryEditReportScreen} />
    <Stack.Screen name="BatteryInventoryReportDetailsScreen" component={BatteryReportDetailsScreen} />
    <Stack.Screen name="BatteryInventoryReportGalleryScreen" component={BatteryReportGalleryScreen} />
  </Stack.Navigator>
);
