/** All that the backend remembers. Each feature file adds its own collections to this interface. */
export interface DevState {
  app_version_state: string;
}
