export const BatteryRepairCardScreen = {
  title: 'Battery repair',
};
