export const BatteryLocalFixBottomModal = {
  title: 'Can you fix it locally?',
};
