export const DeploySessionPictureScreen = {};
