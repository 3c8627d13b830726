export const DeployPhotoScreen = {
  vehiclesDeployed: '{amount, plural, =0 {# vehicles} one {# vehicle} other {# vehicles}} deployed',
};
