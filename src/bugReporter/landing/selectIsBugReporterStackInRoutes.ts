interface RoutesState {
  index?: number;
  routes: readonly {name: string; state?: RoutesState}[];
}

/** Whether the stack of that name is on the way to the focused screen. */
export function selectIsBugReporterStackInRoutes(state: RoutesState | undefined, name = 'BugReporterStack'): boolean {
  const focused = state?.routes[state.index ?? 0];
  return focused !== undefined && (focused.name === name || selectIsBugReporterStackInRoutes(focused.state, name));
}
