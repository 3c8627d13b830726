export const UsedSparePartsScreen = {
  title: 'Select used spare parts',
  submit: 'Log used spare parts  ({count})',
};
