export const StatisticsDetailsHeader = {
  periodTitle: 'Period',
  totalLabel: 'Total: ',
};
