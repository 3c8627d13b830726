export const MissingSparePartsScreen = {
  title: 'Select missing spare parts',
  submit: 'Log missing spare parts  ({count})',
};
