export const PutOnHoldReasonForm = {
  fields: {
    comment: 'Leave a comment (optional)',
  },
  hint: 'Please select the reason or leave a comment if needed.',
};
