export const ResetPasswordScreen = {
  title: 'Reset password',
  passwordInputPlaceholder: 'Enter your new password',
  passwordRepeatInputPlaceholder: 'Repeat your new password',
  passwordRequirements:
    'Password must be at least 8 characters long and contain at least one uppercase letter, one lowercase letter, and one number',
  submitButton: 'Reset password',
  successMessage: 'The password reset was successful. You can now log in with your new password.',
  goToLoginButton: 'Go to login',
};
