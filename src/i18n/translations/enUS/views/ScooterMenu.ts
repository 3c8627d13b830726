export const ScooterMenu = {};
