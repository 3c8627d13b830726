import {navigationService} from '../../app/navigation/navigationService';
import {ReportType} from '../../rdx/batteryInventory/reports/types';

const open = (params: object) => navigationService.navigate('MainStack', {screen: 'BatteryInventoryStack', params});

export const openBatteryReportsList = () => open({screen: 'BatteryInventoryReportsListScreen'});

/** For a worker who has no batteries yet. Going back leads to where it was opened. */
export const openPickupReportForm = () =>
  open({screen: 'BatteryInventoryCreateReportScreen', params: {reportType: ReportType.PICKUP}});
