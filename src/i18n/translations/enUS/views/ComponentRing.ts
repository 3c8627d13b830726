export const ComponentRing = {};
