import type {CollectableVehicle} from './CollectableVehicle';

interface VehiclesOfArea {
  area_id: number;
  centroid: {lat: number; lng: number};
  vehicle_count: number;
  vehicles: CollectableVehicle[];
}

/** Vehicles in a city that need work, either as one list or grouped by area. */
export interface VehiclesByCity {
  vehicles?: CollectableVehicle[];
  cluster_info?: {clusters: VehiclesOfArea[]; non_clustered_vehicles?: CollectableVehicle[]};
  /** Keyed by IoT ID. */
  lost_vehicles?: Record<string, CollectableVehicle>;
}
