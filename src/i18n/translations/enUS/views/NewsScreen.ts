export const NewsScreen = {
  title: "What's new?",
  newLabel: 'New',
};
