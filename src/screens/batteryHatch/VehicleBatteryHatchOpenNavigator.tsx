import {type RouteProp, useRoute} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {stackScreenOptions} from '../../app/navigation/stackScreenOptions';
import {IssueReportContext} from '../../gen/didodoVazaz/enums/IssueReportContext';
import {ReportIssuesAndCollectConfirmScreen} from '../reportIssues/ReportIssuesAndCollectConfirmScreen';
import {ReportIssuesAndCollectSelectScreen} from '../reportIssues/ReportIssuesAndCollectSelectScreen';
import {VehicleBatteryHatchOpenScreen} from './VehicleBatteryHatchOpenScreen';

const Stack = createStackNavigator<AppParamList>();

/**
 * Keeps the worker on this stack while a battery compartment is open. Don't navigate here yourself: an epic watches the
 * compartment's state and opens the stack.
 */
export function VehicleBatteryHatchOpenNavigator() {
  const {params} = useRoute<RouteProp<AppParamList, 'VehicleBatteryHatchOpenStack'>>();
  return (
    <Stack.Navigator initialRouteName="VehicleBatteryHatchOpenScreen" screenOptions={stackScreenOptions}>
      <Stack.Screen
        name="VehicleBatteryHatchOpenScreen"
        component={VehicleBatteryHatchOpenScreen}
        initialParams={{vehicleUuid: params.vehicleUuid}}
        options={{gestureEnabled: false}}
      />
      <Stack.Screen
        name="ReportIssuesAndCollectSelectScreen"
        component={ReportIssuesAndCollectSelectScreen}
        initialParams={{reportContext: IssueReportContext.VEHICLE_BATTERY_SWAP}}
      />
      <Stack.Screen name="ReportIssuesAndCollectConfirmScreen" component={ReportIssuesAndCollectConfirmScreen} />
    </Stack.Navigator>
  );
}
