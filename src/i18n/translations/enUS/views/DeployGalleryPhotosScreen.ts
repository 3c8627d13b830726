export const DeployGalleryPhotosScreen = {
  title: 'Deployment photos',
};
