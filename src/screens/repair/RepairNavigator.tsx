import {createStackNavigator} from '@react-navigation/stack';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {stackScreenOptions} from '../../app/navigation/stackScreenOptions';
import {Colors} from '../../uikit';
import {RepairVehicleInspectionReportScreen} from '../vehicleIssues/RepairVehicleInspectionReportScreen';
import {RepairHistoryScreen} from './history/RepairHistoryScreen';
import {IotLogsDetailsScreen} from './iot/IotLogsDetailsScreen';
import {IotLogsScreen} from './iot/IotLogsScreen';
import {IotReportErrorsScreen} from './iot/IotReportErrorsScreen';
import {ReplaceLicensePlateScannerScreen} from './plates/ReplaceLicensePlateScannerScreen';
import {ReplaceQrPlateConfirmationScreen} from './plates/ReplaceQrPlateConfirmationScreen';
import {ReplaceQrPlateScannerScreen} from './plates/ReplaceQrPlateScannerScreen';
import {RepairCardScreen} from './RepairCardScreen';
import {RepairQrScannerScreen} from './RepairQrScannerScreen';
import {RepairStartScreen} from './RepairStartScreen';
import {AddSparePartsScreen} from './spareParts/AddSparePartsScreen';
import {EditMissingSparePartsScreen} from './spareParts/EditMissingSparePartsScreen';
import {EditUsedSparePartsScreen} from './spareParts/EditUsedSparePartsScreen';
import {RemoveSparePartsScreen} from './spareParts/RemoveSparePartsScreen';
import {EndRepairSummaryScreen} from './summaries/EndRepairSummaryScreen';
import {PauseRepairSummaryScreen} from './summaries/PauseRepairSummaryScreen';
import {PutOnHoldQrScannerScreen} from './warehouse/PutOnHoldQrScannerScreen';
import {PutOnHoldSpecifyReasonScreen} from './warehouse/PutOnHoldSpecifyReasonScreen';
import {TransitScreen} from './warehouse/TransitScreen';

const Stack = createStackNavigator<AppParamList>();

const repairCardScreenOptions = {cardStyle: {...stackScreenOptions.cardStyle, backgroundColor: Colors.white}};

export const RepairNavigator = () => (
  <Stack.Navigator initialRouteName="RepairStartScreen" screenOptions={stackScreenOptions}>
    <Stack.Screen name="RepairStartScreen" component={RepairStartScreen} />
    <Stack.Screen name="RepairQrScannerScreen" component={RepairQrScannerScreen} />
    <Stack.Screen name="RepairCardScreen" component={RepairCardScreen} options={repairCardScreenOptions} />
    <Stack.Screen name="EditMissingSparePartsScreen" component={EditMissingSparePartsScreen} />
    <Stack.Screen name="EditUsedSparePartsScreen" component={EditUsedSparePartsScreen} />
    <Stack.Screen name="AddSparePartsScreen" component={AddSparePartsScreen} />
    <Stack.Screen name="RemoveSparePartsScreen" component={RemoveSparePartsScreen} />
    <Stack.Screen name="RepairHistoryScreen" component={RepairHistoryScreen} />
    <Stack.Screen name="IotLogsScreen" component={IotLogsScreen} />
    <Stack.Screen name="IotLogsDetailsScreen" component={IotLogsDetailsScreen} />
    <Stack.Screen name="IotReportErrorsScreen" component={IotReportErrorsScreen} />
    <Stack.Screen name="ReplaceQRPlateScannerScreen" component={ReplaceQrPlateScannerScreen} />
    <Stack.Screen name="ReplaceQRPlateConfirmationScreen" component={ReplaceQrPlateConfirmationScreen} />
    <Stack.Screen name="PauseRepairSummaryScreen" component={PauseRepairSummaryScreen} />
    <Stack.Screen name="EndRepairSummaryScreen" component={EndRepairSummaryScreen} />
    <Stack.Screen name="RepairVehicleInspectionReportScreen" component={RepairVehicleInspectionReportScreen} />
    <Stack.Screen name="PutOnHoldQrScannerScreen" component={PutOnHoldQrScannerScreen} />
    <Stack.Screen name="PutOnHoldSpecifyReasonScreen" component={PutOnHoldSpecifyReasonScreen} />
    <Stack.Screen name="ReplaceLicensePlateScannerScreen" component={ReplaceLicensePlateScannerScreen} />
    <Stack.Screen name="TransitScreen" component={TransitScreen} />
  </Stack.Navigator>
);
