export const VehicleIssueDialog = {
  Vandalism: {
    title: 'Did it get vandalised?',
    message: 'Please provide if the "{issueName}" issue is vandalism:',
  },
  Resolve: {
    title: 'Select issue detail',
    message: 'Please provide following details for the "{issueName}" issue:',
  },
};
