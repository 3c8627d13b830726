export const VehicleRepairStatisticsScreen = {
  mechanicLabel: 'Mechanic',
  fixedIssuesTitle: 'Fixed issues ({fixedIssueCount})',
  usedSparePartsTitle: 'Used parts ({sparePartCount})',
  missingSparePartsTitle: 'Missing parts ({sparePartCount})',
};
