export const PendingWritesDialog = {
  message: 'Still being sent:\n{requests}',
};
