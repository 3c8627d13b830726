import {AddSparePartsScreen} from './AddSparePartsScreen';
import {AreasStatisticsScreen} from './AreasStatisticsScreen';
import {BatteryInventoryBatteriesToChargeScanScreen} from './BatteryInventoryBatteriesToChargeScanScreen';
import {BatteryInventoryBatteriesToHoldScanScreen} from './BatteryInventoryBatteriesToHoldScanScreen';
import {BatteryInventoryBatteriesToRecycleSendScreen} from './BatteryInventoryBatteriesToRecycleSendScreen';
import {BatteryInventoryBatteryDetailsCard} from './BatteryInventoryBatteryDetailsCard';
import {BatteryInventoryCreateBatteryDialog} from './BatteryInventoryCreateBatteryDialog';
import {BatteryInventoryCreateReportScreen} from './BatteryInventoryCreateReportScreen';
import {BatteryInventoryEditReportScreen} from './BatteryInventoryEditReportScreen';
import {BatteryInventoryFailedBatteriesDialog} from './BatteryInventoryFailedBatteriesDialog';
import {BatteryInventoryFailedBatteryDialog} from './BatteryInventoryFailedBatteryDialog';
import {BatteryInventoryMaintenanceElectronicScanScreen} from './BatteryInventoryMaintenanceElectronicScanScreen';
import {BatteryInventoryMaintenanceMechanicScanScreen} from './BatteryInventoryMaintenanceMechanicScanScreen';
import {BatteryInventoryMultiBatteryQRScannerOverlay} from './BatteryInventoryMultiBatteryQRScannerOverlay';
import {BatteryInventoryPickupForm} from './BatteryInventoryPickupForm';
import {BatteryInventoryPutBatteryOnHoldDialog} from './BatteryInventoryPutBatteryOnHoldDialog';
import {BatteryInventoryReportDetailsScreen} from './BatteryInventoryReportDetailsScreen';
import {BatteryInventoryReportGalleryScreen} from './BatteryInventoryReportGalleryScreen';
import {BatteryInventoryReportPickupScreen} from './BatteryInventoryReportPickupScreen';
import {BatteryInventoryReportReturnScreen} from './BatteryInventoryReportReturnScreen';
import {BatteryInventoryReportsList} from './BatteryInventoryReportsList';
import {BatteryInventoryReturnForm} from './BatteryInventoryReturnForm';
import {BatteryInventorySendBatteryToChargeDialog} from './BatteryInventorySendBatteryToChargeDialog';
import {BatteryInventorySendFaultyBatteryToServiceDialog} from './BatteryInventorySendFaultyBatteryToServiceDialog';
import {BatteryInventorySendToRecycleSuccessDialog} from './BatteryInventorySendToRecycleSuccessDialog';
import {BatteryInventorySendToServicedScreen} from './BatteryInventorySendToServicedScreen';
import {BatteryInventorySendToServicedSuccessDialog} from './BatteryInventorySendToServicedSuccessDialog';
import {BatteryInventorySendToServiceSuccessDialog} from './BatteryInventorySendToServiceSuccessDialog';
import {BatteryInventorySpecifyServiceIssueScreen} from './BatteryInventorySpecifyServiceIssueScreen';
import {BatteryLocalFixBottomModal} from './BatteryLocalFixBottomModal';
import {BatteryMaintenanceRepairBottomActions} from './BatteryMaintenanceRepairBottomActions';
import {BatteryMaintenanceRepairIssuesScreen} from './BatteryMaintenanceRepairIssuesScreen';
import {BatteryMaintenanceRepairScanScreen} from './BatteryMaintenanceRepairScanScreen';
import {BatteryMaintenanceRepairSuccessBottomModal} from './BatteryMaintenanceRepairSuccessBottomModal';
import {BatteryMaintenanceRepairUsedSparePartsScreen} from './BatteryMaintenanceRepairUsedSparePartsScreen';
import {BatteryMaintenanceStartScreen} from './BatteryMaintenanceStartScreen';
import {BatteryRepairCardScreen} from './BatteryRepairCardScreen';
import {BatteryRepairIssuesSection} from './BatteryRepairIssuesSection';
import {BatteryRepairUsedSparePartsSection} from './BatteryRepairUsedSparePartsSection';
import {BugButtonOverlay} from './BugButtonOverlay';
import {BugReporterIssueScreen} from './BugReporterIssueScreen';
import {ButtonLock} from './ButtonLock';
import {CheckInScreen} from './CheckInScreen';
import {CheckOutScreen} from './CheckOutScreen';
import {CollectionMapScreen} from './CollectionMapScreen';
import {CollectionQrScannerScreen} from './CollectionQrScannerScreen';
import {ComponentRing} from './ComponentRing';
import {ComponentUnlock} from './ComponentUnlock';
import {DeployGalleryPhotosScreen} from './DeployGalleryPhotosScreen';
import {DeployPhotoDetailsScreen} from './DeployPhotoDetailsScreen';
import {DeployPhotoScreen} from './DeployPhotoScreen';
import {DeploySessionConfirmScreen} from './DeploySessionConfirmScreen';
import {DeploySessionMapScreen} from './DeploySessionMapScreen';
import {DeploySessionPictureScreen} from './DeploySessionPictureScreen';
import {DeploySessionScannerScreen} from './DeploySessionScannerScreen';
import {DetectedLostVehicles} from './DetectedLostVehicles';
import {Disabled} from './Disabled';
import {Filters} from './Filters';
import {FixedIssuesStatisticsScreen} from './FixedIssuesStatisticsScreen';
import {FrozenRepairsScreen} from './FrozenRepairsScreen';
import {IotLogs} from './IotLogs';
import {IotLogsDetails} from './IotLogsDetails';
import {IotReportErrors} from './IotReportErrors';
import {LicensePlateQrScannerScreen} from './LicensePlateQrScannerScreen';
import {Login} from './Login';
import {MapModePicker} from './MapModePicker';
import {MapSettings} from './MapSettings';
import {MechanicStatisticsScreen} from './MechanicStatisticsScreen';
import {MissingSpareParts} from './MissingSpareParts';
import {MissingSparePartsScreen} from './MissingSparePartsScreen';
import {MissingSparePartsStatisticsScreen} from './MissingSparePartsStatisticsScreen';
import {NewsScreen} from './NewsScreen';
import {NotAllowedBatteryTargetStateDialog} from './NotAllowedBatteryTargetStateDialog';
import {OfficialsInspectionScreen} from './OfficialsInspectionScreen';
import {OngoingIndicator} from './OngoingIndicator';
import {OnStreetRepairInspectScreen} from './OnStreetRepairInspectScreen';
import {OpenSourceLicensesScreen} from './OpenSourceLicensesScreen';
import {PauseRepairSummaryScreen} from './PauseRepairSummaryScreen';
import {PendingWritesDialog} from './PendingWritesDialog';
import {Profile} from './Profile';
import {PutOnHoldQrScannerScreen} from './PutOnHoldQrScannerScreen';
import {PutOnHoldReasonForm} from './PutOnHoldReasonForm';
import {PutOnHoldSpecifyReasonScreen} from './PutOnHoldSpecifyReasonScreen';
import {QrScannerMultiScanOverlay} from './QrScannerMultiScanOverlay';
import {RebalanceDeployQrScannerScreen} from './RebalanceDeployQrScannerScreen';
import {RebalanceErrorDialog} from './RebalanceErrorDialog';
import {RemoveSparePartsScreen} from './RemoveSparePartsScreen';
import {RepairCardScreen} from './RepairCardScreen';
import {RepairHistoryScreen} from './RepairHistoryScreen';
import {RepairQrScannerScreen} from './RepairQrScannerScreen';
import {RepairStartScreen} from './RepairStartScreen';
import {RepairStatisticsScreen} from './RepairStatisticsScreen';
import {ReplaceQRPlateConfirmationScreen} from './ReplaceQRPlateConfirmationScreen';
import {ReplaceQRPlateScannerScreen} from './ReplaceQRPlateScannerScreen';
import {ReportIssues} from './ReportIssues';
import {ReportIssuesAndCollectConfirmScreen} from './ReportIssuesAndCollectConfirmScreen';
import {ReportIssuesAndCollectQRScannerScreen} from './ReportIssuesAndCollectQRScannerScreen';
import {RequestPasswordResetScreen} from './RequestPasswordResetScreen';
import {ResetPasswordScreen} from './ResetPasswordScreen';
import {ResolveVehicleIssueDetails} from './ResolveVehicleIssueDetails';
import {ResponsibilityAreaDriverSelectScreen} from './ResponsibilityAreaDriverSelectScreen';
import {ResponsibilityAreaScheduleCreateScreen} from './ResponsibilityAreaScheduleCreateScreen';
import {ResponsibilityAreaScheduleUpdateScreen} from './ResponsibilityAreaScheduleUpdateScreen';
import {ResponsibilityAreasScreen} from './ResponsibilityAreasScreen';
import {ReviewRepairLogScreen} from './ReviewRepairLogScreen';
import {SafetyCheck} from './SafetyCheck';
import {SafetyCheckQrScanner} from './SafetyCheckQrScanner';
import {ScooterMenu} from './ScooterMenu';
import {ScooterScanner} from './ScooterScanner';
import {SearchReportScreen} from './SearchReportScreen';
import {SessionItemDetailScreen} from './SessionItemDetailScreen';
import {SparePartConfirmationModal} from './SparePartConfirmationModal';
import {SparePartsScreen} from './SparePartsScreen';
import {SparePartTrackingScreen} from './SparePartTrackingScreen';
import {SpotDetails} from './SpotDetails';
import {SpotSearch} from './SpotSearch';
import {StatisticsDetailsHeader} from './StatisticsDetailsHeader';
import {StatisticsScreen} from './StatisticsScreen';
import {StatisticsStartScreen} from './StatisticsStartScreen';
import {SwapCompletedDialog} from './SwapCompletedDialog';
import {SwappableBattery} from './SwappableBattery';
import {TaskAgeFilter} from './TaskAgeFilter';
import {TasksNavigationCityAreaSelectScreen} from './TasksNavigationCityAreaSelectScreen';
import {TasksNavigationEndScreen} from './TasksNavigationEndScreen';
import {TasksNavigationMapScreen} from './TasksNavigationMapScreen';
import {TransitScreen} from './TransitScreen';
import {UndoPopup} from './UndoPopup';
import {UsedSpareParts} from './UsedSpareParts';
import {UsedSparePartsScreen} from './UsedSparePartsScreen';
import {UsedSparePartsStatisticsScreen} from './UsedSparePartsStatisticsScreen';
import {VehicleBottomSheet} from './VehicleBottomSheet';
import {VehicleCard} from './VehicleCard';
import {VehicleFeatureList} from './VehicleFeatureList';
import {VehicleInspectionBatteryHatchOpenScreen} from './VehicleInspectionBatteryHatchOpenScreen';
import {VehicleInspectionReportScreen} from './VehicleInspectionReportScreen';
import {VehicleIssueDialog} from './VehicleIssueDialog';
import {VehicleRebalanceInProgressDeployDialog} from './VehicleRebalanceInProgressDeployDialog';
import {VehicleRepairStatisticsScreen} from './VehicleRepairStatisticsScreen';
import {VehicleScannerScreen} from './VehicleScannerScreen';
import {VehicleSearchDebugScreen} from './VehicleSearchDebugScreen';
import {VehicleTaskActions} from './VehicleTaskActions';
import {VehicleTaskDescriptionScreen} from './VehicleTaskDescriptionScreen';
import {VehicleTaskList} from './VehicleTaskList';

export const views = {
  MapSettings,
  VehicleInspectionBatteryHatchOpenScreen,
  OngoingIndicator,
  Disabled,
  Login,
  Profile,
  OpenSourceLicensesScreen,
  MapModePicker,
  OfficialsInspectionScreen,
  VehicleCard,
  ScooterMenu,
  ScooterScanner,
  VehicleScannerScreen,
  UndoPopup,
  RepairCardScreen,
  ButtonLock,
  RepairQrScannerScreen,
  SwappableBattery,
  ComponentUnlock,
  ComponentRing,
  VehicleBottomSheet,
  DetectedLostVehicles,
  ReportIssues,
  RepairHistoryScreen,
  CollectionMapScreen,
  CollectionQrScannerScreen,
  LicensePlateQrScannerScreen,
  OnStreetRepairInspectScreen,
  Filters,
  TaskAgeFilter,
  IotLogs,
  IotLogsDetails,
  IotReportErrors,
  SafetyCheck,
  SafetyCheckQrScanner,
  SparePartsScreen,
  UsedSparePartsScreen,
  MissingSparePartsScreen,
  SparePartConfirmationModal,
  SparePartTrackingScreen,
  ReviewRepairLogScreen,
  VehicleTaskList,
  VehicleFeatureList,
  VehicleTaskDescriptionScreen,
  VehicleTaskActions,
  VehicleRebalanceInProgressDeployDialog,
  SwapCompletedDialog,
  ReportIssuesAndCollectConfirmScreen,
  ReportIssuesAndCollectQRScannerScreen,
  SessionItemDetailScreen,
  StatisticsScreen,
  CheckInScreen,
  SearchReportScreen,
  RepairStartScreen,
  QrScannerMultiScanOverlay,
  AddSparePartsScreen,
  RemoveSparePartsScreen,
  ReplaceQRPlateConfirmationScreen,
  ReplaceQRPlateScannerScreen,
  PutOnHoldQrScannerScreen,
  PutOnHoldSpecifyReasonScreen,
  PutOnHoldReasonForm,
  TransitScreen,
  RepairStatisticsScreen,
  MechanicStatisticsScreen,
  StatisticsDetailsHeader,
  UsedSparePartsStatisticsScreen,
  MissingSparePartsStatisticsScreen,
  FixedIssuesStatisticsScreen,
  FrozenRepairsScreen,
  VehicleRepairStatisticsScreen,
  DeploySessionScannerScreen,
  DeploySessionPictureScreen,
  DeploySessionConfirmScreen,
  DeploySessionMapScreen,
  SpotSearch,
  DeployPhotoScreen,
  DeployPhotoDetailsScreen,
  DeployGalleryPhotosScreen,
  SpotDetails,
  CheckOutScreen,
  StatisticsStartScreen,
  BatteryInventoryMaintenanceMechanicScanScreen,
  BatteryInventoryMaintenanceElectronicScanScreen,
  BatteryMaintenanceStartScreen,
  BatteryMaintenanceRepairScanScreen,
  BatteryMaintenanceRepairBottomActions,
  BatteryMaintenanceRepairSuccessBottomModal,
  BatteryMaintenanceRepairIssuesScreen,
  BatteryMaintenanceRepairUsedSparePartsScreen,
  BatteryRepairCardScreen,
  BatteryRepairIssuesSection,
  BatteryRepairUsedSparePartsSection,
  BatteryInventoryMultiBatteryQRScannerOverlay,
  BatteryInventoryBatteryDetailsCard,
  BatteryInventoryBatteriesToChargeScanScreen,
  BatteryInventoryBatteriesToHoldScanScreen,
  BatteryInventoryBatteriesToRecycleSendScreen,
  BatteryInventorySpecifyServiceIssueScreen,
  BatteryInventorySendToServicedScreen,
  BatteryInventoryReportsList,
  BatteryInventorySendToServiceSuccessDialog,
  BatteryInventorySendFaultyBatteryToServiceDialog,
  BatteryInventorySendToServicedSuccessDialog,
  BatteryInventorySendToRecycleSuccessDialog,
  BatteryInventoryCreateBatteryDialog,
  BatteryInventorySendBatteryToChargeDialog,
  BatteryInventoryPutBatteryOnHoldDialog,
  BatteryInventoryFailedBatteriesDialog,
  BatteryInventoryFailedBatteryDialog,
  NotAllowedBatteryTargetStateDialog,
  BatteryInventoryCreateReportScreen,
  BatteryInventoryEditReportScreen,
  BatteryInventoryReportDetailsScreen,
  BatteryInventoryPickupForm,
  BatteryInventoryReportPickupScreen,
  BatteryInventoryReportReturnScreen,
  BatteryInventoryReturnForm,
  BatteryInventoryReportGalleryScreen,
  BatteryLocalFixBottomModal,
  BugReporterIssueScreen,
  BugButtonOverlay,
  MissingSpareParts,
  UsedSpareParts,
  PauseRepairSummaryScreen,
  PendingWritesDialog,
  AreasStatisticsScreen,
  NewsScreen,
  RebalanceErrorDialog,
  RebalanceDeployQrScannerScreen,
  VehicleInspectionReportScreen,
  VehicleIssueDialog,
  ResolveVehicleIssueDetails,
  VehicleSearchDebugScreen,
  RequestPasswordResetScreen,
  ResetPasswordScreen,
  ResponsibilityAreasScreen,
  ResponsibilityAreaDriverSelectScreen,
  ResponsibilityAreaScheduleCreateScreen,
  ResponsibilityAreaScheduleUpdateScreen,
  TasksNavigationCityAreaSelectScreen,
  TasksNavigationMapScreen,
  TasksNavigationEndScreen,
};
