export const NewsScreen = {};
