export const RequestPasswordResetScreen = {
  title: 'Request password reset',
  emailInputPlaceholder: 'Enter your email',
  successMessage: 'The password reset request was successful. Please check your email for further instructions.',
};
