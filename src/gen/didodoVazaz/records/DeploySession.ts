import type {DeploySessionFailReason} from '../enums/DeploySessionFailReason';

export interface DeploySessionPreparation {
  /** How long the vehicle stays unlocked. */
  unlocked_for_sec: number;
  /** Percent. */
  vehicle_charge: number;
  warnings?: {title: string; text: string}[];
}

export interface DeploySessionCheckOutResponse {
  /** Percent. */
  vehicle_charge: number;
  /** How long the vehicle stays unlocked. */
  unlocked_for_sec?: number;
}

export interface DeploySessionFinishResponse {
  /** Why the session was refused as a whole. */
  session_fail_reason?: DeploySessionFailReason | null;
  session_fail_reason_message?: string | null;
  failed_deploys?: {vehicle_uuid: string; fail_reason_message: string}[];
}
