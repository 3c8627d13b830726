/** Everything a text or an icon is drawn in, by the name under which it must be registered before the first screen. */
export const fontFaces = {
  'InterVar-Regular-14': require('./InterVar-Regular-14.ttf') as number,
  'InterVar-Regular-16': require('./InterVar-Regular-16.ttf') as number,
  'InterVar-Regular-18': require('./InterVar-Regular-18.ttf') as number,
  'InterVar-Regular-20': require('./InterVar-Regular-20.ttf') as number,
  'InterVar-Regular-24': require('./InterVar-Regular-24.ttf') as number,
  'InterVar-Regular-28': require('./InterVar-Regular-28.ttf') as number,
  'InterVar-Regular-32': require('./InterVar-Regular-32.ttf') as number,
  'InterVar-Semibold-14': require('./InterVar-Semibold-14.ttf') as number,
  'InterVar-Semibold-16': require('./InterVar-Semibold-16.ttf') as number,
  'InterVar-Semibold-18': require('./InterVar-Semibold-18.ttf') as number,
  'InterVar-Semibold-20': require('./InterVar-Semibold-20.ttf') as number,
  'InterVar-Semibold-24': require('./InterVar-Semibold-24.ttf') as number,
  'InterVar-Semibold-28': require('./InterVar-Semibold-28.ttf') as number,
  'InterVar-Semibold-32': require('./InterVar-Semibold-32.ttf') as number,
  'ShareTechMono-Regular':
    require('@expo-google-fonts/share-tech-mono/400Regular/ShareTechMono_400Regular.ttf') as number,
  zelvoicons: require('./zelvoicons.ttf') as number,
};
