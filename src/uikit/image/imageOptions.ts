export const ImageResizeMode = {
  contain: 'contain',
  cover: 'cover',
  stretch: 'stretch',
  center: 'center',
} as const;
export type ImageResizeModeName = (typeof ImageResizeMode)[keyof typeof ImageResizeMode];

export const ImagePriority = {low: 'low', normal: 'normal', high: 'high'} as const;
export type ImagePriorityName = (typeof ImagePriority)[keyof typeof ImagePriority];

export const ImageCache = {
  immmutable: 'immutable',
  web: 'web',
  cacheOnly: 'cacheOnly',
} as const;
export type ImageCachePolicyName = (typeof ImageCache)[keyof typeof ImageCache];
