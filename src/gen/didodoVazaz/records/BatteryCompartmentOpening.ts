import type {BatterySwapNotificationType} from '../enums/BatterySwapNotificationType';

/** Instructions for the app while a vehicle's battery compartment is open. Timeouts are in seconds. */
export interface BatteryCompartmentOpening {
  vehicle_uuid: string;
  /** If true, the worker can't do anything else until the compartment is closed. */
  should_block_screen: boolean;
  /** If true, the screen is blocked even before the vehicle reports that the compartment is open. */
  should_block_screen_immediately: boolean;
  /** How long to keep checking the vehicle after the compartment was last seen open. */
  check_block_timeout: number;
  /** How long the worker must wait before they can report an issue with the compartment. */
  report_issue_timeout: number;
  /** Tells the worker that they have used their last battery. */
  notification?: {type: BatterySwapNotificationType; title: string; text: string};
}
