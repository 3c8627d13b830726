interface TrackedUser {
  id: number;
  roles: string[];
}

/** Names the user to the analytics service. Tracking is never granted yet, so nothing is sent. */
export async function setUserToTrack(_user: TrackedUser): Promise<void> {}
