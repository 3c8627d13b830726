import type {RentalAreaDeploymentSpotPriorities} from '../enums/RentalAreaDeploymentSpotPriorities';
import type {VehicleType} from '../enums/VehicleType';

export interface DeploymentSpotBlock {
  /** Unix timestamp in seconds. */
  active_until?: number;
  /** Worker who blocked the spot. */
  initiator_id?: number;
}

/** Place in the city where workers put vehicles back into service. */
export interface DeploymentSpot {
  /** Also the ID of the corresponding city area. */
  id: number;
  name?: string;
  description?: string;
  lat?: number;
  lng?: number;
  priority?: RentalAreaDeploymentSpotPriorities;
  /** Number of vehicles still needed. 0 if the spot is fully booked, missing if unknown. */
  vehicles_to_deploy?: number;
  vehicles_deployed?: number;
  /** Total number of vehicles that the spot has room for. */
  vehicle_amount?: number;
  vehicle_types?: VehicleType[];
  /** Used if `vehicle_types` is missing. */
  vehicle_type?: VehicleType;
  /** Set while a worker has reserved the spot. */
  spot_block?: DeploymentSpotBlock;
}

/** Deployment spots that the backend has grouped by area. */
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
