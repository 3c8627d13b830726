interface Routes {
  index?: number;
  routes: readonly {name: string; state?: Routes}[];
}

/** Whether the stack of that name is on the way to the focused screen. */
export function selectIsBugReporterStackInRoutes(state: Routes | undefined, name = 'BugReporterStack'): boolean {
  const focused = state?.routes[state.index ?? 0];
  return focused !== undefined && (focused.name === name || selectIsBugReporterStackInRoutes(focused.state, name));
}
