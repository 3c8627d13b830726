import {RepairVehicleInspectionReportScreen} from './RepairVehicleInspectionReportScreen';

/** The inspection report screen in the collection flow. */
export const ReportedIssuesInspectionScreen = () => <RepairVehicleInspectionReportScreen />;
