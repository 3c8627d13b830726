export const DeployGalleryPhotosScreen = {};
