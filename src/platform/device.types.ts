/** Device information from the operating system. Methods throw if the information isn't available. */
export interface Device {
  getUniqueId(): string;
  getName(): string;
  getOSVersion(): string;
}
