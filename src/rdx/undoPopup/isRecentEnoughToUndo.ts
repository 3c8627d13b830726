/**
 * True for a minute after an action. Use this to show its undo banner only if the worker opens a map in that time, and
 * not hours later.
 */
export const isRecentEnoughToUndo = (doneAt = 0): boolean => Date.now() - doneAt < 60_000;
