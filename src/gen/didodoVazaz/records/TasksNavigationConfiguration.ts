import type {EntityId} from './freeForm';

export interface TasksNavigationConfiguration {
  enabled?: boolean;
  client_navigation_polling_interval_seconds?: number;
  /** The navigation already under way on the server. */
  active_navigation_id?: EntityId | null;
}
