export const OngoingIndicator = {
  sessionOngoing: 'Ongoing',
};
