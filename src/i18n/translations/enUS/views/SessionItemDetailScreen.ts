export const SessionItemDetailScreen = {
  cityAreaName: '{name} area',
};
