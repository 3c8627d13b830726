export const MechanicStatisticsScreen = {
  mechanicStatsTitle: 'Mechanic performance',
  sessionHistoryTitle: 'Session history',
  fixedIssuesLabel: 'Fixed: {issueCount}',
  usedSparePartsLabel: 'Used: {sparePartCount}',
  missingSparePartsLabel: 'Missing: {sparePartCount}',
  failedLabel: 'Failed repair',
};
