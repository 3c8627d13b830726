/** A function that does what the given one does and carries the named members. */
export function extendWithMethods<Fn extends (...args: never[]) => unknown, Members extends object>(
  fn: Fn,
  members: Members,
): Fn & Members {
  const extended = (...args: Parameters<Fn>) => fn.apply({}, args);
  return Object.assign(extended as Fn, members);
}
