import {SearchReportReason} from '../../gen/didodoVazaz/enums/SearchReportReason';
import type {SearchReportValues} from '../../rdx/searchReport/actions';

const texts = $tk.views.SearchReportScreen.validationErrors;

export type SearchReportFormData = Partial<Omit<SearchReportValues, 'photo'>> & Pick<SearchReportValues, 'photo'>;

/** The message of each field that is not right, or null. */
export function validateFormData({reason, comment, photo}: SearchReportFormData) {
  const errors: Partial<Record<keyof SearchReportValues, string>> = {
    ...(!reason && {reason: texts.emptyReason}),
    ...(!comment?.trim() && {comment: texts.emptyComment}),
    ...(reason === SearchReportReason.VEHICLE_UNREACHABLE && photo.length === 0 && {photo: texts.emptyPhoto}),
  };
  return Object.keys(errors).length > 0 ? errors : null;
}
