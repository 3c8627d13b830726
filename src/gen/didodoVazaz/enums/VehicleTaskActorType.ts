/**
 * Who acted on a vehicle task: a worker, a scheduled job, an admin or a user.
 */
export const VehicleTaskActorType = {
  CHARGER: 'charger',
  CRON: 'cron',
  ADMIN: 'admin',
  USER: 'user',
} as const;
export type VehicleTaskActorType = (typeof VehicleTaskActorType)[keyof typeof VehicleTaskActorType];
