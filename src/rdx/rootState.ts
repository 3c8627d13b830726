/** One line per slice, in the order of the root reducer. An interface, so that features' types may refer to it. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type -- the first features join below
export interface RootState {}
