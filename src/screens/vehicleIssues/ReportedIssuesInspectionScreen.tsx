import {RepairVehicleInspectionReportScreen} from './RepairVehicleInspectionReportScreen';

/** The inspection report within the collection. */
export const ReportedIssuesInspectionScreen = () => <RepairVehicleInspectionReportScreen />;
