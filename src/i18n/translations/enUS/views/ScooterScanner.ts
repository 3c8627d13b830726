export const ScooterScanner = {
  enterUUIDHint: 'UUID',
  enterFrameVINHint: 'Frame VIN',
};
