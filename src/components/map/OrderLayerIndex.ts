/**
 * Anchors that define the drawing order on the map, from top to bottom. To place a layer directly below an anchor, pass
 * the anchor as `beforeId`.
 */
export const OrderLayerIndex = {
  USER_LOCATION: 'USER_LOCATION',
  VEHICLE_COUNTERS: 'VEHICLE_COUNTERS',
  VEHICLE_CLUSTERS: 'VEHICLE_CLUSTERS',
  LOST_VEHICLES: 'LOST_VEHICLES',
  CHARGER_LOCATIONS: 'CHARGER_LOCATIONS',
  SPOTS: 'SPOTS',
  SPOT_COUNTERS: 'SPOT_COUNTERS',
  EVENT_MARKERS: 'EVENT_MARKERS',
  VEHICLES: 'VEHICLES',
  TASKS: 'TASKS',
  CITY_AREAS_ICONS: 'CITY_AREAS_ICONS',
  CITY_AREAS: 'CITY_AREAS',
} as const;
export type OrderLayerIndex = (typeof OrderLayerIndex)[keyof typeof OrderLayerIndex];
