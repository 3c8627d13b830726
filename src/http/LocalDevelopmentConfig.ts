/** Hosts (with ports) that can't have a subdomain for each service. */
export interface LocalDevelopmentConfig {
  hosts: readonly string[];
  /** Host that receives the requests instead. */
  gatewayHost: string;
}
