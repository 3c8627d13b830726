export const PutOnHoldSpecifyReasonScreen = {
  title: 'Specify reason',
};
