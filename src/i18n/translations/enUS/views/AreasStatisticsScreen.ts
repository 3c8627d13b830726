export const AreasStatisticsScreen = {
  noDataMessage: 'No data has been found for this city',
  vehiclesToRebalance: '{toRebalance, plural, one {# vehicle} other {# vehicles}} to rebalance ({total}/{allowed})',
};
