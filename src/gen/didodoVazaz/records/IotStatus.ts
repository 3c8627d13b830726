/** What the IoT module of a vehicle reports about itself. There are more keys than these. */
export interface IotStatus {
  [key: string]: string | number | boolean | null | undefined;
  /** Unix seconds of its last signal. */
  ts?: string | number;
  iotFw?: string | number;
  /** The code of the active error; empty when there is none. */
  scooterError?: string | number;
  imei?: string | number;
  featSet1Supported?: string | number;
  /** A sum of flags. */
  'aiot.supportedFeatures'?: string | number;
}

export interface IotErrorInformation {
  description: string;
  cause: string;
  solution: string;
}

export interface IotLogEntry {
  /** "E" and the code. */
  errorKey: string;
  /** Unix seconds. */
  timestamp: number;
  information?: IotErrorInformation | null;
}

export interface IotErrorInfo extends IotErrorInformation {
  code: number;
}
