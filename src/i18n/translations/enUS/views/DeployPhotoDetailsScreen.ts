export const DeployPhotoDetailsScreen = {};
