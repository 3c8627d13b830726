import {useEffect} from 'react';

const preventions = new Set<() => void>();

/** True if reloading the app would discard unsaved work. */
export const isReloadPrevented = (): boolean => preventions.size > 0;

/** Prevents the app from reloading after a theme change until the returned function is called. */
export function preventReload(): () => void {
  const allowReload = () => void preventions.delete(allowReload);
  preventions.add(allowReload);
  return allowReload;
}

/**
 * Prevents the app from reloading while the component has unsaved work. Only screens at the bottom of a navigation stack
 * need this, because the app never reloads while another screen is open on top.
 */
export function usePreventReload(hasUnsavedWork: boolean): void {
  useEffect(() => (hasUnsavedWork ? preventReload() : undefined), [hasUnsavedWork]);
}
