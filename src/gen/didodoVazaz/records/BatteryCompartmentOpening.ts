import type {BatterySwapNotificationType} from '../enums/BatterySwapNotificationType';

/** How the app must behave while a vehicle's battery compartment is open. Timeouts are seconds. */
export interface BatteryCompartmentOpening {
  vehicle_uuid: string;
  /** The worker may do nothing else until it is closed. */
  should_block_screen: boolean;
  /** Not only once the vehicle reports it open. */
  should_block_screen_immediately: boolean;
  /** How long the vehicle is watched after the compartment was last seen open. */
  check_block_timeout: number;
  /** How long the worker has to try before he may report an issue. */
  report_issue_timeout: number;
  /** Tells that the worker's last battery is used. */
  notification?: {type: BatterySwapNotificationType; title: string; text: string};
}
