export const PauseRepairSummaryScreen = {
  title: 'Repair summary',
  buttonTitle: 'Pause repair',
};
