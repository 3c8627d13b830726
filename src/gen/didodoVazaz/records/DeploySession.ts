/*
 * Responses of the backend at three points of a deploy session: preparation, check-out and finish.
 * The first two report the vehicle's charge and how long it's unlocked, and the last one tells
 * what was rejected.
 */
import type {DeploySessionFailReason} from '../enums/DeploySessionFailReason';

export interface DeploySessionPreparation {
  unlocked_for_sec: number;
  /** In percent. */
  vehicle_charge: number;
  warnings?: {title: string; text: string}[];
}

export interface DeploySessionCheckOutResponse {
  /** In percent. */
  vehicle_charge: number;
  /**
   * Optional here, unlike in `DeploySessionPreparation`.
   */
  unlocked_for_sec?: number;
}

export interface DeploySessionFinishResponse {
  /** Set if the whole session was rejected. */
  session_fail_reason?: DeploySessionFailReason | null;
  session_fail_reason_message?: string | null;
  /**
   * Failures of individual vehicles. They carry a message but no reason code, so match them to the
   * session by `vehicle_uuid`.
   */
  failed_deploys?: {vehicle_uuid: string; fail_reason_message: string}[];
}
