/** Hosts, with their ports, that cannot have a subdomain for each service. */
export interface LocalDevelopmentConfig {
  hosts: readonly string[];
  /** Where requests to such a host go. */
  gatewayHost: string;
}
