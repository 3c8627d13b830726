/** What the operating system says of the device. Each call may throw. */
export interface Device {
  getUniqueId(): string;
  getName(): string;
  getOSVersion(): string;
}
