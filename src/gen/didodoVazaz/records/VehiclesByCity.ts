import type {CollectableVehicle} from './CollectableVehicle';

interface VehiclesOfArea {
  area_id: number;
  centroid: {lat: number; lng: number};
  vehicle_count: number;
  vehicles: CollectableVehicle[];
}

/** The vehicles of a city that need work: one list, or grouped by area. */
export interface VehiclesByCity {
  vehicles?: CollectableVehicle[];
  cluster_info?: {clusters: VehiclesOfArea[]; non_clustered_vehicles?: CollectableVehicle[]};
  /** By IoT id. */
  lost_vehicles?: Record<string, CollectableVehicle>;
}
