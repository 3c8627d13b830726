export const SwapCompletedDialog = {
  button: 'Submit return report',
};
