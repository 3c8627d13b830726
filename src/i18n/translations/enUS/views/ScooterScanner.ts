export const ScooterScanner = {};
