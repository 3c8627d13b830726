export const ButtonLock = {
  lock: 'Lock',
  unlock: 'Unlock',
};
