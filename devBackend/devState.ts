/** The backend's state, kept in memory. Each feature file adds its own collections to this interface. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface DevState {}
