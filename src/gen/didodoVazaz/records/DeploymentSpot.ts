import type {RentalAreaDeploymentSpotPriorities} from '../enums/RentalAreaDeploymentSpotPriorities';
import type {VehicleType} from '../enums/VehicleType';

export interface DeploymentSpotBlock {
  /** Unix seconds. */
  active_until?: number;
  /** The worker who made it. */
  initiator_id?: number;
}

/** A place in the city where vehicles go back into service. */
export interface DeploymentSpot {
  /** Also the id of the spot's city area. */
  id: number;
  name?: string;
  description?: string;
  lat?: number;
  lng?: number;
  priority?: RentalAreaDeploymentSpotPriorities;
  /** Still wanted; 0 when the spot is booked out, absent when nothing is said of it. */
  vehicles_to_deploy?: number;
  vehicles_deployed?: number;
  /** The capacity. */
  vehicle_amount?: number;
  vehicle_types?: VehicleType[];
  /** Read where `vehicle_types` is absent. */
  vehicle_type?: VehicleType;
  /** Present while a worker keeps the spot for themselves. */
  spot_block?: DeploymentSpotBlock;
}

/** Spots that the backend has gathered by the area in which they lie. */
export interface SpotCluster {
  area_id: number;
  centroid: {lat: number; lng: number};
  spot_ids: number[];
  name: string;
  color?: string;
}

export interface DeploymentSpotList {
  list: DeploymentSpot[];
  cluster_info?: {clusters?: SpotCluster[]; non_clustered_spot_ids?: number[]};
}
