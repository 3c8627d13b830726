export const OfficialsInspectionScreen = {};
