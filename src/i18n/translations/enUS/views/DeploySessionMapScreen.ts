export const DeploySessionMapScreen = {};
