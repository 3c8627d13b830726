import type {TrackableSparePartType} from '../enums/TrackableSparePartType';
import type {SparePartReportItem} from './SparePartReportItem';

/** A part of the warehouse that a repair may use. */
export interface SparePart {
  /** Its inventory number, which a scanned part names. */
  id: string;
  code: string;
  name: string;
  /** Names the group that the part belongs to. */
  tag: string;
  /** Pieces in stock; absent counts as 0. */
  quantity?: number;
  /** The most pieces that one repair may use; absent means any number. */
  max_repair_usage?: number;
  trackable_spare_part_params?: {must_be_scanned: boolean; type: TrackableSparePartType};
}

/** What the repair under way has used so far. */
export interface OpenUsedSparePartsReport {
  items: SparePartReportItem[];
}

/** What one vehicle waits for. */
export interface OpenMissingSparePartsReport {
  /** The vehicle's id. */
  entity_id: string;
  items: SparePartReportItem[];
}

/** What the backend reads in the code of a piece that is followed on its own. */
export interface TrackableSparePartParsedData {
  item_type: string;
  item_data: string;
  /** The piece that it takes the place of. */
  installed_item_data?: string;
}
