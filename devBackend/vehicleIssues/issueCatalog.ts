/*
 * Builds two catalogs of reportable vehicle issues at load, one for e-bikes and one for the other
 * vehicle types, and creates the id and name fields that single issue records carry. Plain tables
 * hold the categories, parts, issue types and vandalism flags, and one function joins them into
 * nested records. Names are derived from the ids in one place, so a catalog entry and an issue
 * record show the same text for the same id. The lookup returns the prebuilt catalog itself, so a
 * caller that changed it would change it for later callers too.
 */
import {VehicleIssueCategoryId} from '../../src/gen/didodoVazaz/enums/VehicleIssueCategoryId';
import {VehicleIssueSubcategoryId} from '../../src/gen/didodoVazaz/enums/VehicleIssueSubcategoryId';
import {VehicleIssueTypeId} from '../../src/gen/didodoVazaz/enums/VehicleIssueTypeId';
import {VehicleType} from '../../src/gen/didodoVazaz/enums/VehicleType';
import type {VehicleIssueCategory} from '../../src/gen/didodoVazaz/records/VehicleIssueCategory';

/**
 * The id must not be empty, because the first character is read without a check. That is why
 * `getIssueFields` handles a missing subcategory itself.
 */
const toDisplayName = (id: string) => {
  // Underscores must be replaced first: they count as word characters, so `\b` would find no
  // boundary inside `iot_wires`. That id becomes `iot wires`, then `IOT wires`.
  const words = id.replaceAll('_', ' ').replace(/\b(iot|qr|abe|sim)\b/g, word => word.toUpperCase());
  return words[0]!.toUpperCase() + words.slice(1);
};

const CategoryId = VehicleIssueCategoryId;
const SubcategoryId = VehicleIssueSubcategoryId;
const {DAMAGED, EXCESSIVE_WEAR, MISSING, PUNCTURE, PADS_REPLACEMENT, WATER_DAMAGE_OR_CORROSION} = VehicleIssueTypeId;

/**
 * A part that isn't in this set gets `can_be_vandalized: false` in the catalog, so a new part is
 * not vandalizable until it is added here.
 */
const vandalizableParts = new Set<VehicleIssueSubcategoryId>([
  SubcategoryId.TIRE_FRONT,
  SubcategoryId.TIRE_REAR,
  SubcategoryId.BRAKE_LEVER_LEFT,
  SubcategoryId.BRAKE_LEVER_RIGHT,
  SubcategoryId.BRAKE_CABLE_FRONT,
  SubcategoryId.DISPLAY,
  SubcategoryId.BATTERY_MISSING,
  SubcategoryId.LIGHT_FRONT,
  SubcategoryId.LIGHT_REAR,
  SubcategoryId.BELL,
  SubcategoryId.QR_CODE,
  SubcategoryId.SUBMERGED_IN_WATER,
  SubcategoryId.LICENSE_PLATE,
  SubcategoryId.BASKET,
]);

/**
 * Parts without an entry get no `issue_types` field at all, rather than an empty list.
 */
const issueTypesByPart: Partial<Record<VehicleIssueSubcategoryId, VehicleIssueTypeId[]>> = {
  [SubcategoryId.TIRE_FRONT]: [PUNCTURE, EXCESSIVE_WEAR],
  [SubcategoryId.TIRE_REAR]: [PUNCTURE, EXCESSIVE_WEAR],
  [SubcategoryId.BRAKE_MECHANISM_FRONT]: [PADS_REPLACEMENT, DAMAGED],
  [SubcategoryId.BRAKE_MECHANISM_REAR]: [PADS_REPLACEMENT, DAMAGED],
  [SubcategoryId.DISPLAY]: [DAMAGED, WATER_DAMAGE_OR_CORROSION],
  [SubcategoryId.BELL]: [DAMAGED, MISSING],
};

/**
 * Partial, so that a table can list just the categories it adds.
 */
type PartsByCategory = Partial<Record<VehicleIssueCategoryId, VehicleIssueSubcategoryId[]>>;

/**
 * Used for both catalogs. The order of the categories and of their parts is the order in the
 * resulting catalog.
 */
const commonPartsByCategory: PartsByCategory = {
  [CategoryId.WHEELS_AND_TIRES]: [
    SubcategoryId.TIRE_FRONT,
    SubcategoryId.TIRE_REAR,
    SubcategoryId.TIRE_AIR_PRESSURE_ADJUSTMENT,
    SubcategoryId.WHEEL_BEARING_FRONT,
    SubcategoryId.WHEEL_BEARING_REAR,
  ],
  [CategoryId.BRAKES_SYSTEM]: [
    SubcategoryId.BRAKE_LEVER_LEFT,
    SubcategoryId.BRAKE_LEVER_RIGHT,
    SubcategoryId.BRAKE_CABLE_FRONT,
    SubcategoryId.BRAKE_MECHANISM_FRONT,
    SubcategoryId.BRAKE_MECHANISM_REAR,
  ],
  [CategoryId.IOT_AND_DISPLAY]: [SubcategoryId.IOT_MODULE, SubcategoryId.IOT_WIRES, SubcategoryId.DISPLAY],
  [CategoryId.CONTROLLER]: [SubcategoryId.CONTROLLER, SubcategoryId.CONTROLLER_WIRES],
  [CategoryId.MOTOR]: [SubcategoryId.MOTOR, SubcategoryId.MOTOR_WIRES],
  [CategoryId.BATTERY_SYSTEM]: [
    SubcategoryId.BATTERY,
    SubcategoryId.BATTERY_MISSING,
    SubcategoryId.BATTERY_OR_HATCH_LOCK,
    SubcategoryId.CANT_CLOSE_HATCH,
    SubcategoryId.CANT_INSERT_BATTERY,
    SubcategoryId.HATCH_CLOSED_SCREEN_STILL_BLOCKED,
    SubcategoryId.BATTERY_UNLOCKED_SCREEN_STILL_BLOCKED,
  ],
  [CategoryId.LIGHTS_AND_REFLECTORS]: [
    SubcategoryId.LIGHT_FRONT,
    SubcategoryId.LIGHT_REAR,
    SubcategoryId.REFLECTOR_SIDES,
  ],
  [CategoryId.HANDLEBAR_AND_THROTTLE]: [
    SubcategoryId.THROTTLE,
    SubcategoryId.GRIP_LEFT,
    SubcategoryId.GRIP_RIGHT,
    SubcategoryId.BELL,
  ],
  [CategoryId.MUDGUARDS]: [SubcategoryId.MUDGUARD_FRONT, SubcategoryId.MUDGUARD_REAR],
  [CategoryId.QR_CODE]: [SubcategoryId.QR_CODE],
  [CategoryId.MAIN_FRAME_AND_FORK]: [
    SubcategoryId.KICKSTAND,
    SubcategoryId.MAIN_FRAME_OR_DECK,
    SubcategoryId.FRONT_FORK_OR_SHOCK_ABSORBER,
  ],
  [CategoryId.COSMETIC_DAMAGE_AND_WATER]: [
    SubcategoryId.WASHING,
    SubcategoryId.SUBMERGED_IN_WATER,
    SubcategoryId.VANDALISM_OR_STICKERS_CLEANING,
  ],
  [CategoryId.LICENSE_PLATE_AND_REGULATORY_ITEMS]: [SubcategoryId.LICENSE_PLATE, SubcategoryId.INSURANCE_STICKER],
};

/**
 * Spread after the common categories, so these come last in the e-bike catalog. A category listed
 * in both tables would lose its common parts, since the spread replaces the whole list instead of
 * merging it.
 */
const ebikePartsByCategory: PartsByCategory = {
  [CategoryId.SEAT]: [SubcategoryId.SEAT, SubcategoryId.SEAT_POST, SubcategoryId.LEVER_POSITION_ADJUSTMENT],
  [CategoryId.PEDALS_AND_CRANKS]: [SubcategoryId.PEDAL_LEFT, SubcategoryId.PEDAL_RIGHT, SubcategoryId.CHAIN],
  [CategoryId.BASKET]: [SubcategoryId.BASKET],
};

/**
 * The cast is needed because `Object.entries` types its keys as plain strings. As an example, the
 * front tire gets `can_be_vandalized: true` and two issue types, while the front wheel bearing
 * gets `false` and no `issue_types`.
 */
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

/**
 * Used alone for records that concern a whole category, such as issues to inspect, and by
 * `getIssueFields` for records that also name a part.
 */
export const getCategoryFields = (categoryId: VehicleIssueCategoryId) => ({
  vehicle_issue_category_id: categoryId,
  vehicle_issue_category_name: toDisplayName(categoryId),
});
