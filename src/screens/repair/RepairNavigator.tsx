import {createStackNavigator} from '@react-navigation/stack';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {stackScreenOptions} from '../../app/navigation/stackScreenOptions';
import {Colors} from '../../uikit';
import {RepairVehicleInspectionReportScreen} from '../vehicleIssues/RepairVehicleInspectionReportScreen';
import {RepairCardScreen} from './RepairCardScreen';
import {RepairQrScannerScreen} from './RepairQrScannerScreen';
import {RepairStartScreen} from './RepairStartScreen';
import {AddSparePartsScreen} from './spareParts/AddSparePartsScreen';
import {EditMissingSparePartsScreen} from './spareParts/EditMissingSparePartsScreen';
import {EditUsedSparePartsScreen} from './spareParts/EditUsedSparePartsScreen';
import {RemoveSparePartsScreen} from './spareParts/RemoveSparePartsScreen';
import {EndRepairSummaryScreen} from './summaries/EndRepairSummaryScreen';
import {PauseRepairSummaryScreen} from './summaries/PauseRepairSummaryScreen';

const Stack = createStackNavigator<AppParamList>();

const cardOptions = {cardStyle: {...stackScreenOptions.cardStyle, backgroundColor: Colors.white}};

export const RepairNavigator = () => (
  <Stack.Navigator initialRouteName="RepairStartScreen" screenOptions={stackScreenOptions}>
    <Stack.Screen name="RepairStartScreen" component={RepairStartScreen} />
    <Stack.Screen name="RepairQrScannerScreen" component={RepairQrScannerScreen} />
    <Stack.Screen name="RepairCardScreen" component={RepairCardScreen} options={cardOptions} />
    <Stack.Screen name="EditMissingSparePartsScreen" component={EditMissingSparePartsScreen} />
    <Stack.Screen name="EditUsedSparePartsScreen" component={EditUsedSparePartsScreen} />
    <Stack.Screen name="AddSparePartsScreen" component={AddSparePartsScreen} />
    <Stack.Screen name="RemoveSparePartsScreen" component={RemoveSparePartsScreen} />
    <Stack.Screen name="PauseRepairSummaryScreen" component={PauseRepairSummaryScreen} />
    <Stack.Screen name="EndRepairSummaryScreen" component={EndRepairSummaryScreen} />
    <Stack.Screen name="RepairVehicleInspectionReportScreen" component={RepairVehicleInspectionReportScreen} />
  </Stack.Navigator>
);
