export const BugButtonOverlay = {
  screenshootErrorMessage: 'Cannot make a screenshot',
};
