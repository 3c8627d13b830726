/** Information about the running over-the-air update, as reported by the update service. */
export interface UpdatesDebugContext {
  updateId?: string | null;
  channel?: string | null;
  runtimeVersion?: string | null;
  createdAt?: Date | null;
  isEmergencyLaunch?: boolean;
  emergencyLaunchReason?: string | null;
  launchDuration?: number | null;
  isEmbeddedLaunch?: boolean;
  manifestId?: string | null;
}

export interface OtaUpdates {
  getDebugContext(): UpdatesDebugContext;
  /** Restarts the app. */
  reload(): Promise<void>;
}
