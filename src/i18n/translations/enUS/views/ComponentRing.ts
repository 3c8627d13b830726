export const ComponentRing = {
  ringing: 'Ringing',
};
