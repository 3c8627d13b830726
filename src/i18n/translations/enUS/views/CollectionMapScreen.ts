export const CollectionMapScreen = {};
