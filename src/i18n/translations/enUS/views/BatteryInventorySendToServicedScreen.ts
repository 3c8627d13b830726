export const BatteryInventorySendToServicedScreen = {
  title: 'What was done?',
};
