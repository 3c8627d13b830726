export const Login = {
  username: 'Username',
  password: 'Password',
  buttonText: 'Sign In',
  resetPassword: 'Reset password',
};
