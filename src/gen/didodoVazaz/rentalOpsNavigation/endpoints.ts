import {defineEndpoint} from '../endpoint';
import type {CollectableVehicle} from '../records/CollectableVehicle';
import type {EntityId} from '../records/freeForm';
import type {TasksNavigationConfiguration} from '../records/TasksNavigationConfiguration';

export interface RevealedVehicles {
  /** All vehicles revealed so far. */
  vehicles: CollectableVehicle[];
  is_navigation_complete: boolean;
}

export const endpoints = {
  chargerNavigationConfiguration: defineEndpoint<{reply: TasksNavigationConfiguration}>(
    'POST',
    '/charger/navigation/configuration',
    'JWT',
  ),
  chargerNavigationEnd: defineEndpoint<{body: {navigation_id: EntityId}}>(
    'POST',
    '/charger/navigation/end',
    'JWT',
    'body',
  ),
  chargerNavigationGetRevealedVehicles: defineEndpoint<{
    body: {navigation_id: EntityId};
    reply: RevealedVehicles;
  }>('POST', '/charger/navigation/getRevealedVehicles', 'JWT', 'body'),
  chargerNavigationStart: defineEndpoint<{
    body: {tasks_to_complete: number; charger_responsibility_area_id?: number};
    reply: {navigation_id: EntityId};
  }>('POST', '/charger/navigation/start', 'JWT', 'body'),
};
