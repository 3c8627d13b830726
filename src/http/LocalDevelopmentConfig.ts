/** Settings for development hosts such as "localhost:4000", which can't have a subdomain for each service. */
export interface LocalDevelopmentConfig {
  hosts: readonly string[];
  /** Host that receives all requests meant for one of `hosts`. */
  gatewayHost: string;
}
