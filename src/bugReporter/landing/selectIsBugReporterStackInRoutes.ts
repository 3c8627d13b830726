interface NavigationRoutesState {
  index?: number;
  routes: readonly {name: string; state?: NavigationRoutesState}[];
}

/** True if the focused screen is inside the stack with this name. */
export function selectIsBugReporterStackInRoutes(
  state: NavigationRoutesState | undefined,
  name = 'BugReporterStack',
): boolean {
  const focused = state?.routes[state.index ?? 0];
  return focused !== undefined && (focused.name === name || selectIsBugReporterStackInRoutes(focused.state, name));
}
