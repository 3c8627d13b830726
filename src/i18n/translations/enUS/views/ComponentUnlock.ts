export const ComponentUnlock = {
  unlocked: 'Vehicle is unlocked',
  locked: 'Vehicle is locked',
};
