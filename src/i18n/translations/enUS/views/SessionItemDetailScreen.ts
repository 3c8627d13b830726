export const SessionItemDetailScreen = {};
