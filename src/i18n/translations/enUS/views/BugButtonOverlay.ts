export const BugButtonOverlay = {};
