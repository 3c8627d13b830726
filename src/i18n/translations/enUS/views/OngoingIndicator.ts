export const OngoingIndicator = {};
