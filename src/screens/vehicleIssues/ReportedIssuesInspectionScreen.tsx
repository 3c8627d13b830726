import {RepairVehicleInspectionReportScreen} from './RepairVehicleInspectionReportScreen';

/** The inspection report as a screen of the collection flow. */
export const ReportedIssuesInspectionScreen = () => <RepairVehicleInspectionReportScreen />;
