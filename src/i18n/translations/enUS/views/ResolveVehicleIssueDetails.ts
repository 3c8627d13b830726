export const ResolveVehicleIssueDetails = {};
