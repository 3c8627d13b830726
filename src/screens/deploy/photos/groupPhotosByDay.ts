import chunk from 'lodash/chunk';
import groupBy from 'lodash/groupBy';

import type {DeploySessionPhoto} from '../../../gen/didodoVazaz/records/DeploySessionPhotos';
import {formatIfValid} from '../../../utils/formatDateTime';

export const PHOTOS_IN_ROW = 3;

/** `firstIndex` is the number of the row's first photo, counted across the days. */
export type GalleryRow = {label: string} | {photos: DeploySessionPhoto[]; firstIndex: number};

/** The rows of the gallery, and all photos as they are read in it. */
export function groupPhotosByDay(photos: readonly DeploySessionPhoto[]) {
  const days = groupBy(photos, ({created}) => formatIfValid(created * 1000, 'EEE, dd MMM'));
  const rows: GalleryRow[] = [];
  const photosInReadingOrder: DeploySessionPhoto[] = [];
  for (const [label, ofDay] of Object.entries(days)) {
    rows.push({label});
    for (const row of chunk(ofDay, PHOTOS_IN_ROW)) {
      rows.push({photos: row, firstIndex: photosInReadingOrder.length});
      photosInReadingOrder.push(...row);
    }
  }
  return {rows, photos: photosInReadingOrder};
}
