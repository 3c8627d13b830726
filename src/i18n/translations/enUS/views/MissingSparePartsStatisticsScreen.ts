export const MissingSparePartsStatisticsScreen = {
  title: 'Missing parts',
};
