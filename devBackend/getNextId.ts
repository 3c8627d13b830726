export const getNextId = (collection: Record<string, unknown>): number =>
  Math.max(0, ...Object.keys(collection).map(Number)) + 1;
