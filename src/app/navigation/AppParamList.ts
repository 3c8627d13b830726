import type {MediaViewerScreenParams} from '../../components/media/MediaViewerScreenParams';
import type {IssueReportContext} from '../../gen/didodoVazaz/enums/IssueReportContext';
import type {RentalCityAreaType} from '../../gen/didodoVazaz/enums/RentalCityAreaType';
import type {TransitMode} from '../../gen/didodoVazaz/enums/TransitMode';
import type {DeploySessionDetail, DeploySessionPhoto} from '../../gen/didodoVazaz/records/DeploySessionPhotos';
import type {VehicleTask} from '../../gen/didodoVazaz/records/VehicleTask';
import type {ReportKey, ReportType} from '../../rdx/batteryInventory/reports/types';
import type {ReplaceQRPlateScannerMode} from '../../rdx/service/replaceQrPlate/ReplaceQRPlateScannerMode';
import type {StatisticsFilters} from '../../rdx/statistics/charger/filters';
import type {StatisticsPeriod} from '../../rdx/statistics/period';

export type DrawerRouteName =
  | 'CollectionStack'
  | 'CheckInScreen'
  | 'CheckOutScreen'
  | 'DeployStack'
  | 'RepairStack'
  | 'BatteryInventoryStack'
  | 'BatteryMaintenanceStack'
  | 'StatisticsStack'
  | 'NewsStack'
  | 'AreasStatisticsStack'
  | 'ResponsibilityAreasStack'
  | 'OfficialsInspectionStack'
  | 'SettingsStack'
  | 'VehicleSearchDebugScreen';

export interface CollectionMapScreenParams {
  /** Opens the filters, even if this is an empty string. Ignored if the link selects no filter. */
  openFilters?: string;
  filterTasks?: string[];
  filterTaskMaxAge?: number;
}

export interface ChargerStatisticsScreenParams {
  chargerId: number;
  chargerName: string;
  initialFiltersState?: StatisticsFilters;
  initialTimeRange?: StatisticsPeriod;
}

export interface MechanicStatisticsScreenParams {
  mechanicId: number;
  mechanicName: string;
  initialTimeRange?: StatisticsPeriod;
}

/**
 * `startTime` and `endTime` are Unix timestamps in milliseconds. The list keeps this period even if the worker later
 * chooses a different one on another screen.
 */
export interface RepairStatisticsDetailsParams {
  startTime: number;
  endTime: number;
  /** Omit this to list the whole team's repairs. */
  mechanicId?: number;
}

export interface DeployPhotoScreenParams {
  /** Must not be empty. */
  photos: readonly DeploySessionPhoto[];
  initialIndex: number;
}

interface MainStackParams {
  screen?: DrawerRouteName;
  params?: object;
}

/** Parameters of every route. The types of `useNavigation` and `navigationRef` are based on this list. */
// Must be a type alias, because the navigation library's generic types don't accept an interface.
export type AppParamList = Record<DrawerRouteName, object | undefined> & {
  DisabledScreen: undefined;
  LoginScreen: undefined;
  MediaViewerScreen: MediaViewerScreenParams;
  MainStack: MainStackParams | undefined;
  SafetyCheckScreen: {vehicleUuid: string; vehicleModel: string};
  SafetyCheckConfirmationScreen: {vehicleUuid: string};
  TasksNavigationCityAreaSelectScreen: {cityAreasTypes: RentalCityAreaType[]};
  TasksNavigationEndScreen: undefined;
  VehicleTaskDetailsScreen: {taskInteraction: VehicleTask};
  SearchReportScreen: {vehicleUuid: string};
  RequestPasswordResetScreen: undefined;
  ResetPasswordScreen: {token?: string} | undefined;
  BugReporterIssueScreen: {issueType?: string; screenshotUris?: string[]} | undefined;
  VehicleBatteryHatchOpenStack: {vehicleUuid: string};
  VehicleBatteryHatchOpenScreen: {vehicleUuid: string};
  SettingsScreen: undefined;
  ActiveCityChangeScreen: undefined;
  NavigationAppChangeScreen: undefined;
  LanguageChangeScreen: undefined;
  OpenSourceLicensesScreen: undefined;
  CityStatisticsScreen: {initialTimeRange?: StatisticsPeriod} | undefined;
  ChargerStatisticsScreen: ChargerStatisticsScreenParams;
  SessionItemDetailScreen: {taskId: number};
  StatisticsStartScreen: undefined;
  RepairStatisticsScreen: {initialTimeRange?: StatisticsPeriod} | undefined;
  MechanicStatisticsScreen: MechanicStatisticsScreenParams;
  VehicleRepairStatisticsScreen: {serviceActionId: number; vehicleUuid: string};
  FixedIssuesStatisticsScreen: RepairStatisticsDetailsParams;
  UsedSparePartsStatisticsScreen: RepairStatisticsDetailsParams;
  MissingSparePartsStatisticsScreen: RepairStatisticsDetailsParams;
  FrozenRepairsScreen: RepairStatisticsDetailsParams;
  AreasStatisticsScreen: undefined;
  CollectionMapScreen: CollectionMapScreenParams | undefined;
  NavigationMapScreen: undefined;
  BatteryInventoryReportsListScreen: undefined;
  BatteryInventoryCreateReportScreen:
    | {reportType: typeof ReportType.PICKUP}
    /** `reportId` is the ID of the pickup report whose batteries are being returned. */
    | {reportType: typeof ReportType.RETURN; reportId: number};
  BatteryInventoryEditReportScreen: ReportKey;
  BatteryInventoryReportDetailsScreen: ReportKey & {photoIndex?: number; hasReturnReport?: boolean};
  BatteryInventoryReportGalleryScreen: ReportKey & {photoIndex: number};
  CollectionQrScannerScreen: {shouldCollect: boolean} | undefined;
  ReportedIssuesScreen: undefined;
  ReportIssuesAndCollectQRScannerScreen: undefined;
  ReportIssuesAndCollectSelectScreen: {
    vehicleUuid: string;
    /** Don't pass this when navigating: each stack sets it in `initialParams`. */
    reportContext?: IssueReportContext;
  };
  ReportIssuesAndCollectConfirmScreen: {vehicleUuid: string};
  OnStreetRepairInspectScreen: {vehicleUuid: string};
  ReportedIssuesInspectionScreen: undefined;
  RepairVehicleInspectionReportScreen: undefined;
  PutOnHoldQrScannerScreen: undefined;
  PutOnHoldSpecifyReasonScreen: undefined;
  TransitScreen: {transitMode: TransitMode};
  ReplaceQRPlateScannerScreen: {mode: ReplaceQRPlateScannerMode};
  ReplaceQRPlateConfirmationScreen: undefined;
  ReplaceLicensePlateScannerScreen: {vehicleUuid: string; licensePlate: string};
  LicensePlateQrScannerScreen: undefined;
  RepairHistoryScreen: undefined;
  IotLogsScreen: {uuid: string; iotId: string | null};
  IotLogsDetailsScreen: {errorKey: string};
  IotReportErrorsScreen: {uuid: string; codes: number[]};
  RebalanceDeployQrScannerScreen: {vehicleUuid: string};
  DeploySessionMapScreen: {zoomToObject?: boolean} | undefined;
  RepairStartScreen: undefined;
  RepairQrScannerScreen: undefined;
  RepairCardScreen: undefined;
  EditMissingSparePartsScreen: undefined;
  EditUsedSparePartsScreen: undefined;
  AddSparePartsScreen: undefined;
  RemoveSparePartsScreen: undefined;
  PauseRepairSummaryScreen: undefined;
  EndRepairSummaryScreen: undefined;
  DeploySessionScannerScreen: undefined;
  DeploySessionPictureScreen: undefined;
  DeployPhotoScreen: DeployPhotoScreenParams;
  DeployPhotoDetailsScreen: {sessionDetails: DeploySessionDetail};
  DeployGalleryPhotosScreen: undefined;
  DeploySessionConfirmScreen: undefined;
  NewsScreen: undefined;
  ResponsibilityAreasScreen: undefined;
  ResponsibilityAreaDriverSelectScreen: {areaId: number};
  ResponsibilityAreaScheduleCreateScreen: {areaId: number; driverId: number};
  ResponsibilityAreaScheduleUpdateScreen: {areaId: number; scheduleId: number};
  OfficialsInspectionQrScannerScreen: undefined;
  OfficialsInspectionScreen: undefined;
  BatteryMaintenanceStartScreen: undefined;
  BatteryMaintenanceRepairScanScreen: undefined;
  BatteryMaintenanceRepairCardScreen: {scannedBatteryCode: string};
  BatteryMaintenanceRepairIssuesScreen: {scannedBatteryCode: string};
  BatteryMaintenanceInspectScanScreen: undefined;
  BatteryMaintenanceRepairUsedSparePartsScreen: {scannedBatteryCode: string};
  BatteryMaintenanceToChargeScanScreen: undefined;
  BatteryMaintenanceToHoldScanScreen: undefined;
  BatteryMaintenanceToServiceSendScreen: undefined;
  BatteryMaintenanceToServicedSendScreen: undefined;
  BatteryMaintenanceToRecycleSendScreen: undefined;
};

declare global {
  // eslint-disable-next-line @typescript-eslint/no-namespace -- the navigation library reads its types from here
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends AppParamList {}
  }
}
