export const DeploySessionConfirmScreen = {};
