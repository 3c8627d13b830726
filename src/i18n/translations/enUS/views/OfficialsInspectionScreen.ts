export const OfficialsInspectionScreen = {
  message: 'Please make sure to lock the vehicle and its cable once it has been moved to a proper parking spot.',
};
