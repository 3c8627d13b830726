/**
 * Kinds of items that an inventory can contain.
 */
export const InventoryEntityType = {
  VEHICLE: 'vehicle',
  BATTERY: 'battery',
} as const;
export type InventoryEntityType = (typeof InventoryEntityType)[keyof typeof InventoryEntityType];
