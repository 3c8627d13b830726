const preventions = new Set<() => void>();

/** True while a reload would interrupt something: a write request, an open dialog or unsaved input. */
export const isReloadPrevented = (): boolean => preventions.size > 0;

/** Prevents the app from reloading after a theme change until the returned function is called. */
export function preventReload(): () => void {
  const allowReload = () => void preventions.delete(allowReload);
  preventions.add(allowReload);
  return allowReload;
}
