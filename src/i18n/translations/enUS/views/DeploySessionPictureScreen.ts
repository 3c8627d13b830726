export const DeploySessionPictureScreen = {
  howToParkLabel: 'How to park',
  howToParkTitle: 'How to park vehicles',
  howToParkText:
    'Please make sure that vehicles don’t block bike lanes, pathways or entrances and have at least 15 cm between them.',
};
