export const DeployPhotoScreen = {};
