import {TrackableSparePartType} from '../../src/gen/didodoVazaz/enums/TrackableSparePartType';
import {VehicleModel} from '../../src/gen/didodoVazaz/enums/VehicleModel';
import type {SparePart} from '../../src/gen/didodoVazaz/records/SparePart';
import type {SparePartReportItem} from '../../src/gen/didodoVazaz/records/SparePartReportItem';

/** A vehicle model without spare parts. Its vehicles can still be collected and repaired. */
export const MODEL_WITHOUT_PARTS = VehicleModel.ACTON_EBIKE;

const partTemplatesByTag: Record<string, Omit<SparePart, 'id' | 'tag'>[]> = {
  Brakes: [
    {code: 'BRK-LV', name: 'Brake lever', quantity: 14, max_repair_usage: 2},
    {code: 'BRK-CB', name: 'Brake cable', quantity: 3, max_repair_usage: 5},
    {code: 'BRK-PD', name: 'Brake pads, pair', quantity: 40},
    {code: 'BRK-DS', name: 'Brake disc 120 mm', quantity: 0, max_repair_usage: 1},
  ],
  Wheels: [
    {code: 'WHL-TF', name: 'Front tire', quantity: 9, max_repair_usage: 1},
    {code: 'WHL-TR', name: 'Rear tire', quantity: 6, max_repair_usage: 1},
    {code: 'WHL-MG', name: 'Rear mudguard with reflector and plate holder', quantity: 2, max_repair_usage: 1},
  ],
  Handlebar: [
    {code: 'HBR-BL', name: 'Bell', quantity: 25, max_repair_usage: 1},
    {code: 'HBR-TH', name: 'Throttle', max_repair_usage: 1},
    {code: 'HBR-GR', name: 'Grip', quantity: 60, max_repair_usage: 2},
    {code: 'HBR-SC', name: 'Screw M5 × 20', quantity: 300},
  ],
  Electronics: [
    {
      code: 'ELC-IOT',
      name: 'IoT module',
      quantity: 5,
      max_repair_usage: 1,
      trackable_spare_part_params: {must_be_scanned: true, type: TrackableSparePartType.IOT},
    },
    {
      code: 'ELC-FRM',
      name: 'Frame',
      quantity: 1,
      max_repair_usage: 1,
      trackable_spare_part_params: {must_be_scanned: true, type: TrackableSparePartType.VIN},
    },
    {code: 'ELC-LF', name: 'Front light', quantity: 8, max_repair_usage: 1},
  ],
};

/** Creates the spare parts of one model. The first digit of a part's ID is the model number. */
const makePartsOfModel = (modelNumber: number): SparePart[] =>
  Object.entries(partTemplatesByTag)
    .flatMap(([tag, parts]) => parts.map(part => ({tag, ...part})))
    .map((part, index) => ({id: String(modelNumber * 10_000 + 101 + index), ...part}));

const modelsWithParts = [
  VehicleModel.ES_MAX_SWAPPABLE,
  VehicleModel.DRAGON_2_0,
  VehicleModel.COBRA2,
  VehicleModel.OKAI_EBIKE,
];
export const makeSpareParts = (): Record<string, SparePart[]> =>
  Object.fromEntries(modelsWithParts.map((model, index) => [model, makePartsOfModel(index + 1)]));

/** Creates a spare part report for the default vehicle model. `quantities` is keyed by part code. */
export const makeSparePartReport = (quantities: Record<string, number>): {items: SparePartReportItem[]} => ({
  items: makePartsOfModel(1)
    .filter(({code}) => code in quantities)
    .map(({id, code, name, tag}) => ({
      item_id: id,
      item_code: code,
      item_name: name,
      item_tag: tag,
      quantity: quantities[code]!,
    })),
});
