export const SearchReportScreen = {
  title: 'Report on lost vehicle',
  commentHint: 'Describe the issue',
  validationErrors: {
    emptyComment: 'Description is required',
    emptyReason: 'Reason is required',
    emptyPhoto: 'Photo is required for the "Can’t reach vehicle" reason',
  },
  hint: {
    vehicle_unreachable: 'Please leave a comment about lost vehicle, select the issue and add photo.',
    vehicle_not_found: 'Please leave a comment about lost vehicle, select the issue and add photo if needed.',
  },
  report: 'Report',
  successMessage: {
    title: 'Report sent',
    message: 'Log on lost vehicle is submitted. Your attempt is now available on activity log screen.',
  },
};
