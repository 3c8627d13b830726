import chunk from 'lodash/chunk';
import groupBy from 'lodash/groupBy';

import type {DeploySessionPhoto} from '../../../gen/didodoVazaz/records/DeploySessionPhotos';
import {formatDateIfValid} from '../../../utils/formatDateTime';

export const PHOTOS_PER_ROW = 3;

/**
 * A heading with a day, or a row of photos. `firstIndex` is the index of the row's first photo among all photos in the
 * gallery.
 */
export type GalleryRow = {label: string} | {photos: DeploySessionPhoto[]; firstIndex: number};

/** Returns the gallery's rows, and all photos in the order in which they appear there. */
export function groupPhotosByDay(photos: readonly DeploySessionPhoto[]) {
  const days = groupBy(photos, ({created}) => formatDateIfValid(created * 1000, 'EEE, dd MMM'));
  const rows: GalleryRow[] = [];
  const photosInReadingOrder: DeploySessionPhoto[] = [];
  for (const [label, photosOfDay] of Object.entries(days)) {
    rows.push({label});
    for (const row of chunk(photosOfDay, PHOTOS_PER_ROW)) {
      rows.push({photos: row, firstIndex: photosInReadingOrder.length});
      photosInReadingOrder.push(...row);
    }
  }
  return {rows, photos: photosInReadingOrder};
}
