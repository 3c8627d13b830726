import type {EntityId} from './freeForm';

export interface TasksNavigationConfiguration {
  enabled?: boolean;
  client_navigation_polling_interval_seconds?: number;
  /** ID of the navigation that is in progress on the server. */
  active_navigation_id?: EntityId | null;
}
