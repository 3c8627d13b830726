export const MissingSpareParts = {};
