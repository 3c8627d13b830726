/** Device information from the operating system. Each method may throw. */
export interface Device {
  getUniqueId(): string;
  getName(): string;
  getOSVersion(): string;
}
