export const FrozenRepairsScreen = {
  title: 'Frozen repairs',
};
