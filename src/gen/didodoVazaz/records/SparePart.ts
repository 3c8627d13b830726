import type {TrackableSparePartType} from '../enums/TrackableSparePartType';
import type {SparePartReportItem} from './SparePartReportItem';

export interface SparePart {
  /** Inventory number, which identifies scanned parts. */
  id: string;
  code: string;
  name: string;
  /** Group that the part belongs to. */
  tag: string;
  /** Number in stock. Missing means 0. */
  quantity?: number;
  /** Maximum number per repair. Missing means unlimited. */
  max_repair_usage?: number;
  trackable_spare_part_params?: {must_be_scanned: boolean; type: TrackableSparePartType};
}

/** Spare parts used so far in the current repair. */
export interface OpenUsedSparePartsReport {
  items: SparePartReportItem[];
}

/** Spare parts that a vehicle is waiting for. */
export interface OpenMissingSparePartsReport {
  /** ID of the vehicle. */
  entity_id: string;
  items: SparePartReportItem[];
}

/** Data from the scanned code of an individually tracked spare part. */
export interface TrackableSparePartParsedData {
  item_type: string;
  item_data: string;
  /** Identifies the installed part that is being replaced. */
  installed_item_data?: string;
}
