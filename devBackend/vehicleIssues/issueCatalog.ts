import {VehicleIssueCategoryId} from '../../src/gen/didodoVazaz/enums/VehicleIssueCategoryId';
import {VehicleIssueSubcategoryId} from '../../src/gen/didodoVazaz/enums/VehicleIssueSubcategoryId';
import {VehicleIssueTypeId} from '../../src/gen/didodoVazaz/enums/VehicleIssueTypeId';
import {VehicleType} from '../../src/gen/didodoVazaz/enums/VehicleType';
import type {VehicleIssueCategory} from '../../src/gen/didodoVazaz/records/VehicleIssueCategory';

const toDisplayName = (id: string) => {
  const words = id.replaceAll('_', ' ').replace(/\b(iot|qr|abe|sim)\b/g, word => word.toUpperCase());
  return words[0]!.toUpperCase() + words.slice(1);
};

const Category = VehicleIssueCategoryId;
const Part = VehicleIssueSubcategoryId;
const {DAMAGED, EXCESSIVE_WEAR, MISSING, PUNCTURE, PADS_REPLACEMENT, WATER_DAMAGE_OR_CORROSION} = VehicleIssueTypeId;

const vandalizableParts = new Set<VehicleIssueSubcategoryId>([
  Part.TIRE_FRONT,
  Part.TIRE_REAR,
  Part.BRAKE_LEVER_LEFT,
  Part.BRAKE_LEVER_RIGHT,
  Part.BRAKE_CABLE_FRONT,
  Part.DISPLAY,
  Part.BATTERY_MISSING,
  Part.LIGHT_FRONT,
  Part.LIGHT_REAR,
  Part.BELL,
  Part.QR_CODE,
  Part.SUBMERGED_IN_WATER,
  Part.LICENSE_PLATE,
  Part.BASKET,
]);

const issueTypesByPart: Partial<Record<VehicleIssueSubcategoryId, VehicleIssueTypeId[]>> = {
  [Part.TIRE_FRONT]: [PUNCTURE, EXCESSIVE_WEAR],
  [Part.TIRE_REAR]: [PUNCTURE, EXCESSIVE_WEAR],
  [Part.BRAKE_MECHANISM_FRONT]: [PADS_REPLACEMENT, DAMAGED],
  [Part.BRAKE_MECHANISM_REAR]: [PADS_REPLACEMENT, DAMAGED],
  [Part.DISPLAY]: [DAMAGED, WATER_DAMAGE_OR_CORROSION],
  [Part.BELL]: [DAMAGED, MISSING],
};

type PartsByCategory = Partial<Record<VehicleIssueCategoryId, VehicleIssueSubcategoryId[]>>;

const commonPartsByCategory: PartsByCategory = {
  [Category.WHEELS_AND_TIRES]: [
    Part.TIRE_FRONT,
    Part.TIRE_REAR,
    Part.TIRE_AIR_PRESSURE_ADJUSTMENT,
    Part.WHEEL_BEARING_FRONT,
    Part.WHEEL_BEARING_REAR,
  ],
  [Category.BRAKES_SYSTEM]: [
    Part.BRAKE_LEVER_LEFT,
    Part.BRAKE_LEVER_RIGHT,
    Part.BRAKE_CABLE_FRONT,
    Part.BRAKE_MECHANISM_FRONT,
    Part.BRAKE_MECHANISM_REAR,
  ],
  [Category.IOT_AND_DISPLAY]: [Part.IOT_MODULE, Part.IOT_WIRES, Part.DISPLAY],
  [Category.CONTROLLER]: [Part.CONTROLLER, Part.CONTROLLER_WIRES],
  [Category.MOTOR]: [Part.MOTOR, Part.MOTOR_WIRES],
  [Category.BATTERY_SYSTEM]: [
    Part.BATTERY,
    Part.BATTERY_MISSING,
    Part.BATTERY_OR_HATCH_LOCK,
    Part.CANT_CLOSE_HATCH,
    Part.CANT_INSERT_BATTERY,
    Part.HATCH_CLOSED_SCREEN_STILL_BLOCKED,
    Part.BATTERY_UNLOCKED_SCREEN_STILL_BLOCKED,
  ],
  [Category.LIGHTS_AND_REFLECTORS]: [Part.LIGHT_FRONT, Part.LIGHT_REAR, Part.REFLECTOR_SIDES],
  [Category.HANDLEBAR_AND_THROTTLE]: [Part.THROTTLE, Part.GRIP_LEFT, Part.GRIP_RIGHT, Part.BELL],
  [Category.MUDGUARDS]: [Part.MUDGUARD_FRONT, Part.MUDGUARD_REAR],
  [Category.QR_CODE]: [Part.QR_CODE],
  [Category.MAIN_FRAME_AND_FORK]: [Part.KICKSTAND, Part.MAIN_FRAME_OR_DECK, Part.FRONT_FORK_OR_SHOCK_ABSORBER],
  [Category.COSMETIC_DAMAGE_AND_WATER]: [Part.WASHING, Part.SUBMERGED_IN_WATER, Part.VANDALISM_OR_STICKERS_CLEANING],
  [Category.LICENSE_PLATE_AND_REGULATORY_ITEMS]: [Part.LICENSE_PLATE, Part.INSURANCE_STICKER],
};

const ebikePartsByCategory: PartsByCategory = {
  [Category.SEAT]: [Part.SEAT, Part.SEAT_POST, Part.LEVER_POSITION_ADJUSTMENT],
  [Category.PEDALS_AND_CRANKS]: [Part.PEDAL_LEFT, Part.PEDAL_RIGHT, Part.CHAIN],
  [Category.BASKET]: [Part.BASKET],
};

const createIssueCatalog = (parts: PartsByCategory): VehicleIssueCategory[] =>
  (Object.entries(parts) as [VehicleIssueCategoryId, VehicleIssueSubcategoryId[]][]).map(([id, subcategories]) => ({
    id,
    name: toDisplayName(id),
    subcategories: subcategories.map(part => ({
      id: part,
      name: toDisplayName(part),
      can_be_vandalized: vandalizableParts.has(part),
      ...(issueTypesByPart[part] && {
        issue_types: issueTypesByPart[part].map(type => ({id: type, name: toDisplayName(type)})),
      }),
    })),
  }));

const scooterIssueCatalog = createIssueCatalog(commonPartsByCategory);
const ebikeIssueCatalog = createIssueCatalog({...commonPartsByCategory, ...ebikePartsByCategory});

/** Returns the issues that workers can report for this type of vehicle. */
export const getIssueCatalog = ({vehicle_type}: {vehicle_type: VehicleType}) =>
  vehicle_type === VehicleType.EBIKE ? ebikeIssueCatalog : scooterIssueCatalog;

/** Returns the category and subcategory fields that all issue records have in common. */
export const getIssueFields = <Subcategory extends VehicleIssueSubcategoryId | null>(
  categoryId: VehicleIssueCategoryId,
  subcategoryId: Subcategory,
) => ({
  ...getCategoryFields(categoryId),
  vehicle_issue_subcategory_id: subcategoryId,
  vehicle_issue_subcategory_name: subcategoryId ? toDisplayName(subcategoryId) : '',
});

export const getCategoryFields = (categoryId: VehicleIssueCategoryId) => ({
  vehicle_issue_category_id: categoryId,
  vehicle_issue_category_name: toDisplayName(categoryId),
});
