export const FrozenRepairsScreen = {};
