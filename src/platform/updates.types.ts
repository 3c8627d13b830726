/** The facts of the running over-the-air update, as the update service reports them. */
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

export interface Updates {
  getDebugContext(): UpdatesDebugContext;
  /** Starts the whole app again from its entry. */
  reload(): Promise<void>;
}
