export const UsedSparePartsStatisticsScreen = {
  title: 'Used parts',
};
