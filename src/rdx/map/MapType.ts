export const MapType = {Flat: 'flat', Satellite: 'satellite'} as const;
export type MapType = (typeof MapType)[keyof typeof MapType];
