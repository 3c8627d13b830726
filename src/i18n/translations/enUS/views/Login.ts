export const Login = {};
