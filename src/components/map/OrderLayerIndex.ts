/** The anchors of the drawing order, from top to bottom. A layer names the one that it goes directly below. */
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
