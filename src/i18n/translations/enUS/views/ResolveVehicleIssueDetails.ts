export const ResolveVehicleIssueDetails = {
  reportType: {
    internal_report: 'Internal user report',
    system: 'System report',
    client: 'User report',
    vehicle: 'IOT report',
    admin_report: 'Admin report',
    previous_report: 'Previous report',
  },
};
