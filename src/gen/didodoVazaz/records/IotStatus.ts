/** Status reported by a vehicle's IoT module. The module can also report fields that aren't listed here. */
export interface IotStatus {
  [key: string]: string | number | boolean | null | undefined;
  /** Time of the last signal, as a Unix timestamp in seconds. */
  ts?: string | number;
  iotFw?: string | number;
  /** Code of the active error. Empty if there is none. */
  scooterError?: string | number;
  imei?: string | number;
  featSet1Supported?: string | number;
  /** Bit mask. */
  'aiot.supportedFeatures'?: string | number;
}

export interface IotErrorInformation {
  description: string;
  cause: string;
  solution: string;
}

export interface IotLogEntry {
  /** "E" followed by the error code. */
  errorKey: string;
  /** Unix timestamp in seconds. */
  timestamp: number;
  information?: IotErrorInformation | null;
}

export interface IotErrorInfo extends IotErrorInformation {
  code: number;
}
