/** Returns a wrapper around the function that also has the given members. The original function isn't changed. */
export function extendWithMethods<Fn extends (...args: never[]) => unknown, Members extends object>(
  fn: Fn,
  members: Members,
): Fn & Members {
  const extended = (...args: Parameters<Fn>) => fn.apply({}, args);
  return Object.assign(extended as Fn, members);
}
