import {navigationService} from '../../app/navigation/navigationService';
import {ReportType} from '../../rdx/batteryInventory/reports/types';

const openBatteryInventory = (params: object) =>
  navigationService.navigate('MainStack', {screen: 'BatteryInventoryStack', params});

export const openBatteryReportsList = () => openBatteryInventory({screen: 'BatteryInventoryReportsListScreen'});

/** For a worker who has no batteries yet. Going back leads to where it was opened. */
export const openPickupReportForm = () =>
  openBatteryInventory({screen: 'BatteryInventoryCreateReportScreen', params: {reportType: ReportType.PICKUP}});
