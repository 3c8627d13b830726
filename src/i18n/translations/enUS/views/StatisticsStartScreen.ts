export const StatisticsStartScreen = {
  title: 'Statistics',
  chargerStatisticsTitle: 'Charger daily summary',
  chargerStatisticsDescription: 'Statistical information about charger actions',
  repairStatisticsTitle: 'Mechanic daily summary',
  repairStatisticsDescription: 'Statistical information about repair sessions and used spare parts',
};
