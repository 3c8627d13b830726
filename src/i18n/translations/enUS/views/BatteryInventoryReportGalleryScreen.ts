export const BatteryInventoryReportGalleryScreen = {};
